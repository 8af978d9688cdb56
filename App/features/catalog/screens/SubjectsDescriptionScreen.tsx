/*
 * Shows one subject with its general card and three tabs for planning, description and
 * prerequisites. The id from the parameters decides what may be shown: the slice keeps a single
 * detail, which counts only if it belongs to that id, and otherwise useDetailRequest is told that
 * nothing is here. Each tab turns the subject into a list of elements, and the screen draws those
 * of the active tab or a message when there are none.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { sameValue } from '../../../core/sameValue';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { TextCard } from '../../../ui/cards/TextCard';
import { TabBar } from '../../../ui/chips/TabBar';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { TeachingPlanButton } from '../../shared/academic/TeachingPlanButton';
import { DetailScreen } from '../../shared/details/DetailScreen';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import SubjectsCatalogActions from '../catalogSlice';
import { PlanningCard } from '../components/PlanningCard';
import { PrerequesiteCard } from '../components/PrerequesiteCard';
import { SubjectGeneralCard } from '../components/SubjectGeneralCard';
import type { CatalogActivity, CatalogSubjectDetail } from '../SubjectsCatalogApi';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    entries: { margin: dimensions.margin_m, gap: dimensions.margin_m },
    plan: { marginTop: dimensions.margin_m, alignSelf: 'flex-start' },
    description: { marginVertical: dimensions.margin_s },
  });

/**
 * An activity without a name is compared as empty text, which puts it first.
 */
const byName = (one: CatalogActivity, other: CatalogActivity) =>
  (one.nombre_actividad ?? '').localeCompare(other.nombre_actividad ?? '');

interface DetailTab {
  name: string;
  /**
   * Returns a list even for a single element, since its length tells the screen whether the tab
   * has anything to show.
   */
  draw: (subject: CatalogSubjectDetail) => ReactNode[];
}

/**
 * Built at each render, because the names are translated and the description needs the current
 * styles.
 */
const subjectDetailTabs = (styles: ReturnType<typeof getStyles>): DetailTab[] => [
  {
    name: t('subjects_catalog_tags_planning'),
    // The copy is needed because sort works in place and would otherwise reorder the list in the
    // store. With two activities length is 2, so both cards get moreActivity and show their names;
    // a single one goes without.
    draw: ({ activities }) =>
      [...(activities ?? [])]
        .sort(byName)
        .map((activity, index, { length }) => <PlanningCard key={index} data={activity} moreActivity={length > 1} />),
  },
  {
    name: t('subjects_catalog_tags_description'),
    // Missing or empty text gives an empty list, which leads to the message instead of a blank
    // card.
    draw: ({ descripcion_asignatura: text }) =>
      text ? [<TextCard key={0} text={text} textStyle={styles.description} />] : [],
  },
  {
    name: t('subjects_catalog_tags_prerequesites'),
    draw: ({ requirements }) =>
      (requirements ?? []).map((requirement, index) => <PrerequesiteCard key={index} data={requirement} />),
  },
];

/** One subject of the catalogue. */
export function SubjectsDescriptionScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { id } = useParameters<'CATALOG_DTL'>();
  const { detailCatalog, loadingDetail, isDetailServiceError } = useSlice(
    'catalog',
    'detailCatalog',
    'loadingDetail',
    'isDetailServiceError',
  );
  // Comes from the downloads slice, so the screen is busy while a file is being fetched, apart
  // from the loading of the subject itself.
  const isOpeningPlan = useAppSelector(({ downloads }) => downloads.loading);
  const [activeTab, setActiveTab] = useState(0);
  // Right after another subject was opened, the slice may still hold the former one. It is treated
  // as absent, so its facts never appear under the new id.
  const subject = detailCatalog && sameValue(detailCatalog.subjectId, id) ? detailCatalog : null;
  const connection = useDetailRequest(id, {
    isHere: !!subject,
    request: () => dispatch(SubjectsCatalogActions.catalogDetailRequest(id)),
    isRenewed: true,
  });

  const tabs = subjectDetailTabs(styles);
  // Null while there is no subject, and undefined if the index fits no tab.
  const entries = subject && tabs[activeTab]?.draw(subject);
  // TabBar reports the chosen tab by name, and the first tab with that name becomes active, so the
  // translated names have to differ from each other.
  return (
    <DetailScreen
      {...connection}
      title={t('subjects_catalog_title')}
      isLoading={loadingDetail}
      isServiceError={isDetailServiceError}
      isBusy={isOpeningPlan}
    >
      {subject && (
        <>
          <SubjectGeneralCard data={subject}>
            <TeachingPlanButton
              plan={subject.informe_plan_docente}
              subjectCode={subject.identificador_asignatura}
              style={styles.plan}
            />
          </SubjectGeneralCard>
          <TabBar
            tabs={tabs.map(({ name }) => ({ name }))}
            defaultIndex={activeTab}
            onSelectTab={({ name }) => setActiveTab(tabs.findIndex((tab) => tab.name === name))}
          />
          {entries?.length ? <View style={styles.entries}>{entries}</View> : <ErrorMessage />}
        </>
      )}
    </DetailScreen>
  );
}
