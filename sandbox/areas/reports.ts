import { type Area, refuse } from '../area';
import { file } from '../content';
import { pdf } from '../media';

const SERVICES = ['/ac2/reports/reportdownload', '/rrhh/reports/reportdownload', '/inv/utilities/reportsdownload'];

/**
 * Makes the documents of all services: their parameters name them as `informe`. One that was asked for with `download`
 * isn't in the answer, and a push message with its address follows.
 */
export const reports: Area = ({ get }, { pushes }) => {
  for (const path of SERVICES) {
    get(path, ({ person, query: { params, download, title, body } }) => {
      const { informe } = JSON.parse(params ?? '{}');
      if (!informe) return refuse(400, { message: 'Unknown document' });
      if (!download) return pdf(informe).toString('base64');
      pushes.push({ person: person.id, sentAt: Date.now(), title, body, url: file(informe) });
      return { message: 'Ok' };
    });
  }
};
