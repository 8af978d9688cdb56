import { cardText } from './cardText.web';
import type { NewContact } from './contacts';
import { handOver } from './handOver.web';

/** A browser has no contacts: the person gets a contact file, which their address book opens. */
export async function openContactForm({ name, email, phone, company, jobTitle }: NewContact): Promise<boolean> {
  const text = cardText([
    ['BEGIN', 'VCARD'],
    ['VERSION', '3.0'],
    ['FN', name],
    ['N', name],
    ['ORG', company],
    ['TITLE', jobTitle],
    ['EMAIL;TYPE=WORK', email],
    ['TEL;TYPE=WORK', phone],
    ['END', 'VCARD'],
  ]);
  handOver(`${name}.vcf`, new Blob([text], { type: 'text/vcard' }));
  return true;
}
