export interface NewContact {
  name: string;
  email: string;
  phone: string;
  company: string;
  jobTitle: string;
}

/** Opens the phone's form for a new contact, filled in; tells whether the person saved it. */
export async function openContactForm({ name, email, phone, company, jobTitle }: NewContact): Promise<boolean> {
  const { Contact } = await import('expo-contacts');
  return Contact.presentCreateForm({
    givenName: name,
    company,
    jobTitle,
    emails: [{ label: 'work', address: email }],
    phones: [{ label: 'work', number: phone }],
  });
}
