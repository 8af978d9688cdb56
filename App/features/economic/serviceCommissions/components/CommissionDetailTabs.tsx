import type { ReactNode } from 'react';
import type { TranslationKey } from '../../../../translations/en';
import { onlyRecords } from '../../../shared/answerWith';
import type { EconomicDocument } from '../../shared/EconomicApi';
import type { CommissionDocument, ServiceCommission } from '../ServiceCommissionsApi';
import { CostsTagComponent } from './CostsTagComponent';
import { DocumentsTagComponent } from './DocumentsTagComponent';
import { ProjectsTagComponent } from './ProjectsTagComponent';
import { TravelsTagComponent } from './TravelsTagComponent';

interface TabActions {
  onPressDownload: (document: EconomicDocument) => void;
  onPressDelete: (id: CommissionDocument['id_archivo']) => void;
}

export interface CommissionDetailTab {
  name: TranslationKey;
  /** Nothing when the trip has none of it. */
  draw: (detail: ServiceCommission, actions: TabActions) => ReactNode[];
}

/** One record may come without a list around it. */
const listOf = <Item extends object>(records: Item[] | Item | null | undefined): Item[] =>
  onlyRecords(Array.isArray(records) ? records : records ? [records] : []);

export const TRAVELS: CommissionDetailTab = {
  name: 'service_commissions_tags_travels',
  draw: ({ viajes, observacion }) =>
    listOf(viajes).map((leg, index, { length }) => (
      <TravelsTagComponent key={index} data={leg} isLast={index === length - 1} observations={observacion} />
    )),
};

const COSTS: CommissionDetailTab = {
  name: 'service_commissions_tags_costs',
  draw: ({ gastos_previstos, gastos_finales }) =>
    (
      [
        ['service_commissions_labels_planned_costs', gastos_previstos],
        ['service_commissions_labels_actual_costs', gastos_finales],
      ] as const
    ).flatMap(([title, costs]) =>
      listOf(costs).map((cost, index) => <CostsTagComponent key={title + index} title={title} data={cost} />),
    ),
};

export const DOCUMENTS: CommissionDetailTab = {
  name: 'service_commissions_tags_documents',
  draw: ({ documentos_generados, documentos_adjuntos }, { onPressDownload, onPressDelete }) =>
    (
      [
        ['service_commissions_labels_associated_documents', documentos_generados, 'document'],
        ['service_commissions_labels_attached_files', documentos_adjuntos, 'attachment'],
      ] as const
    ).flatMap(([title, records, fileType]) => {
      const documents = listOf(records);
      if (documents.length === 0) return [];
      return (
        <DocumentsTagComponent
          key={fileType}
          title={title}
          documents={documents}
          onPressDownload={(document) => onPressDownload({ ...document, fileType })}
          onPressDelete={onPressDelete}
        />
      );
    }),
};

const PROJECTS: CommissionDetailTab = {
  name: 'service_commissions_tags_projects',
  draw: ({ proyecto }) => listOf(proyecto).map((project, index) => <ProjectsTagComponent key={index} data={project} />),
};

export const CommissionDetailTabs = ({ visualizar_proyectos }: ServiceCommission): CommissionDetailTab[] => [
  ...[TRAVELS, COSTS, DOCUMENTS],
  ...(visualizar_proyectos === '0' ? [] : [PROJECTS]),
];
