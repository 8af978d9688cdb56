import { type Area, refuse } from '../area';
import { pdf } from '../media';

/** Makes the documents of the staff's services: their parameters name them as `informe`. */
export const staffReports: Area = ({ get }) => {
  get('/rrhh/reports/reportdownload', ({ query }) => {
    const { informe } = JSON.parse(query.params ?? '{}');
    return informe ? pdf(informe).toString('base64') : refuse(400, { message: 'Unknown document' });
  });
};
