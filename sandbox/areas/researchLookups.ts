/*
 * Serves the choices for the filters of the research screens from the same constants as the
 * projects and calls, so the codes offered are those that the searches compare. The function given
 * to each lookup picks the text that names an item.
 */
import type { Area } from '../area';
import { lookup } from '../requests';
import { CALL_STATUSES, CALL_TYPES, FINANCIAL_ENTITIES, PROJECT_STATUSES, PROJECT_TYPES, PROJECTS } from '../research';

const SEARCH = 'query_string';

export const researchLookups: Area = ({ get }) => {
  get(
    '/inv/utilities/projecttypes',
    lookup(SEARCH, PROJECT_TYPES, (one) => one.descripcion_tipo_proyecto),
  );
  get('/inv/utilities/projectstatus', () => ({ items: PROJECT_STATUSES }));
  // Cut down to code and name, so the other project fields stay out of the answer.
  get(
    '/inv/utilities/reducedproject',
    lookup(
      SEARCH,
      PROJECTS.map(({ codigo_proyecto, nombre_proyecto }) => ({ codigo_proyecto, nombre_proyecto })),
      (one) => one.nombre_proyecto,
    ),
  );
  get(
    '/inv/utilities/financingentity',
    lookup(SEARCH, FINANCIAL_ENTITIES, (one) => one.nombre_entidadfinanciadora),
  );
  get(
    '/inv/utilities/callstypes',
    lookup(SEARCH, Object.values(CALL_TYPES), (one) => one.descripcion_tipoconv),
  );
  get(
    '/inv/utilities/callsstatus',
    lookup('', Object.values(CALL_STATUSES), (one) => one.descripcion_estadoconv),
  );
};
