/*
 * Describes the tabs of a trip's detail as data: a name to translate and a draw function that
 * turns the trip into a list of elements. CommissionDetailTabs picks the tabs for a given trip;
 * whoever shows one calls its draw with the trip and the actions for documents. A tab may be
 * offered and still draw nothing, so an empty list has to be handled by the caller.
 */
import type { ReactNode } from 'react';
import type { TranslationKey } from '../../../../translations/en';
import type { EconomicDocument } from '../../shared/EconomicApi';
import { listOf } from '../listOf';
import type { CommissionDocument, ServiceCommission } from '../ServiceCommissionsApi';
import { CostsTagComponent } from './CostsTagComponent';
import { DocumentsTagComponent } from './DocumentsTagComponent';
import { ProjectsTagComponent } from './ProjectsTagComponent';
import { TravelsTagComponent } from './TravelsTagComponent';

/**
 * Both are passed to every draw, though the documents tab is the one that uses them.
 */
interface TabActions {
  onPressDownload: (document: EconomicDocument) => void;
  onPressDelete: (document: CommissionDocument) => void;
}

export interface CommissionDetailTab {
  name: TranslationKey;
  /** Nothing when the trip has none of it. */
  draw: (detail: ServiceCommission, actions: TabActions) => ReactNode[];
}

export const TRAVELS: CommissionDetailTab = {
  name: 'service_commissions_tags_travels',
  // The observations belong to the whole trip but go to each leg along with isLast. For two legs
  // isLast is false, then true.
  draw: ({ viajes, observacion }) =>
    listOf(viajes).map((leg, index, { length }) => (
      <TravelsTagComponent key={index} data={leg} isLast={index === length - 1} observations={observacion} />
    )),
};

const COSTS: CommissionDetailTab = {
  name: 'service_commissions_tags_costs',
  // Costs may come as a list, a single object or null, hence listOf. Planned and actual costs end
  // up in one flat list where both count from 0, so the title is part of the key to keep keys
  // unique.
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
  // Empty groups are removed before the index is taken: when there are attachments but no
  // generated documents, the attachments get index 0 and count as first. A download adds the
  // group's fileType to the document, since the document itself doesn't say which group it came
  // from; a deletion passes it unchanged.
  draw: ({ documentos_generados, documentos_adjuntos }, { onPressDownload, onPressDelete }) =>
    (
      [
        ['service_commissions_labels_associated_documents', listOf(documentos_generados), 'document'],
        ['service_commissions_labels_attached_files', listOf(documentos_adjuntos), 'attachment'],
      ] as const
    )
      .filter(([, documents]) => documents.length > 0)
      .map(([title, documents, fileType], index) => (
        <DocumentsTagComponent
          key={fileType}
          title={title}
          documents={documents}
          isFirst={index === 0}
          onPressDownload={(document) => onPressDownload({ ...document, fileType })}
          onPressDelete={onPressDelete}
        />
      )),
};

const PROJECTS: CommissionDetailTab = {
  name: 'service_commissions_tags_projects',
  draw: ({ proyecto }) => listOf(proyecto).map((project, index) => <ProjectsTagComponent key={index} data={project} />),
};

/**
 * Projects are hidden by the text '0' alone. A missing or null value leaves the tab in place.
 */
export const CommissionDetailTabs = ({ visualizar_proyectos }: ServiceCommission): CommissionDetailTab[] => [
  ...[TRAVELS, COSTS, DOCUMENTS],
  ...(visualizar_proyectos === '0' ? [] : [PROJECTS]),
];
