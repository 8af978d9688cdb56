/*
 * Opens the contact form with a person's details once access to the contacts is granted; the
 * caller gets no result, as success and failure alike end in the console.
 */
import { openContactForm } from '../platform/contacts';
import { requestPermissions } from '../platform/permissions';

type Text = string | null | undefined;

export async function checkContactsPermissions(): Promise<void> {
  // Rejects with a plain text, not an `Error`.
  if (!(await requestPermissions('READ_CONTACTS', 'WRITE_CONTACTS'))) throw 'Permission denied';
}

export function addToContacts(name: string, email?: Text, phone?: Text, company?: Text, jobTitle?: Text): void {
  checkContactsPermissions()
    .then(() =>
      openContactForm({
        name,
        email: email ?? '',
        phone: phone ?? '',
        company: company ?? '',
        jobTitle: jobTitle ?? '',
      }),
    )
    .then((result) => console.log('Save contact', result))
    .catch((reason: unknown) => console.log('Error at adding contact. ', reason));
}
