/*
 * Shows a person's delivered documents, with a student's and an employee's list sharing one
 * screen. Everything that selects documents sits in one `question` state; the filters change it,
 * and the paged request turns it into `documentsRequest` actions whose results come back from the
 * slice. A change counted by the slice reloads the list. When the back end explains why it refuses
 * a list, that explanation takes the place of the general error.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { documentDeliveryTabs, ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { TabBar } from '../../../ui/chips/TabBar';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { DateRange } from '../../shared/filters/DateRange';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader, useMenuEntry } from '../../shared/menuEntry';
import { DocumentDeliveryCard } from '../components/DocumentDeliveryCard';
import { DocumentDeliveryActions, type DocumentsQuestion } from '../documentDeliverySlice';

/**
 * A function, so that the labels are translated at each render and not once when the module loads.
 * The `key` is what the tab handler compares.
 */
const getDocumentDeliveryTabsMapping = () => [
  { key: 'academic', name: t('students_label_button') },
  { key: 'hhrr', name: t('employees_tag') },
];

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    filters: { gap: dimensions.margin_m, marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m },
    search: { marginVertical: dimensions.margin_m },
    add: { margin: dimensions.margin_m },
  });

/** The documents that the university expects of a person, or holds for them: a student's and an employee's. */
export function DocumentDeliveryScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const isConnected = useIsConnected();
  const { documents, refusal, proceedingTypes, loadingTypes, changeCount } = useSlice(
    'documentDelivery',
    'documents',
    'refusal',
    'proceedingTypes',
    'loadingTypes',
    'changeCount',
  );
  const isOpeningFile = useAppSelector(({ downloads }) => downloads.loading);
  const screens = useAppSelector(({ user }) => user.availableScreens);
  // Only the exact value 'on' allows management; a configuration that is absent or not there yet
  // counts as not allowed.
  const isManaged = useAppSelector(({ config }) => config.appConfig?.documentManager?.allowDocumentManagement === 'on');
  // Until the available screens are known, both flags are false and no tabs are shown.
  const isStudent = !!screens?.includes(documentDeliveryTabs.ac);
  const isEmployee = !!screens?.includes(documentDeliveryTabs.rrhh);

  // The flag is read on the first render only. Someone with both roles starts with the student's
  // list, and whoever isn't a student with the employee's.
  const [question, setQuestion] = useState<DocumentsQuestion>({ isAcademic: isStudent });
  // Merges into the latest question, so that one filter leaves the others alone. Choosing a tab
  // replaces the question instead: { isAcademic: false, search: "acta", startDate: "2025-03-07" }
  // becomes { isAcademic: true }, since the type and the days mean nothing for a student's list.
  const ask = (changes: Partial<DocumentsQuestion>) => setQuestion((last) => ({ ...last, ...changes }));
  const { isAcademic, search, startDate, endDate } = question;
  const pages = usePagedRequest(
    question,
    (asked, page) => dispatch(DocumentDeliveryActions.documentsRequest(asked, page)),
    documents,
  );
  // The count moves when an upload, an update or a deletion succeeds, also when that happened on
  // the upload screen, so the list doesn't keep showing the former documents.
  useOnChange(changeCount, pages.reload);

  // A refusal can stay in the store after the failure it came with, so it counts only while the
  // present request has failed.
  const isRefused = pages.message === 'failed' && !!refusal;
  // Adding needs a connection and the permission of the configuration, and exists for academic
  // documents only.
  const canAdd = isConnected && isAcademic && isManaged;
  // A refused list is passed on as 'empty' to have `emptyMessage` shown in place of the general
  // failure. With a title, the refusal fills an `ErrorMessage`; with only a detail, or neither, it
  // goes to `ServiceErrorMessage`. When nothing was refused, spreading `false` adds no props and
  // `ErrorMessage` keeps its defaults. The bottom padding grows by `margin_xxxl` while the
  // floating button is there, so that it doesn't cover the last card.
  return (
    <PublishedList
      {...pages}
      message={isRefused ? 'empty' : pages.message}
      header={
        <>
          <ServiceHeader />
          {isStudent && isEmployee && (
            <TabBar
              tabs={getDocumentDeliveryTabsMapping()}
              onSelectTab={({ key }) => setQuestion({ isAcademic: key === 'academic' })}
            />
          )}
          {!isAcademic && (
            <View style={styles.filters}>
              <FullScreenTextSelector
                options={proceedingTypes}
                loading={loadingTypes}
                getNewPage={() => dispatch(DocumentDeliveryActions.proceedingTypesRequest())}
                itemKey={({ id_tipoexpediente }) => id_tipoexpediente}
                itemName={({ desc_tipoexpediente }) => desc_tipoexpediente}
                defaultValue={t('proceedings')}
                screenName={t('proceedings')}
                onChange={(type) => ask({ proceedingType: type?.id_tipoexpediente })}
              />
              <DateRange from={startDate} to={endDate} onChange={(from, to) => ask({ startDate: from, endDate: to })} />
            </View>
          )}
          <ShadowSearchBar
            searchText={search}
            placeHolder={t('filter_screen_search_placeholder')}
            onEndEditing={(text) => ask({ search: text })}
            style={styles.search}
          />
        </>
      }
      renderItem={(document) => <DocumentDeliveryCard data={document} isAcademic={isAcademic} isManaged={isManaged} />}
      emptyMessage={
        isRefused && !refusal.title ? (
          <ServiceErrorMessage description={refusal.detail} />
        ) : (
          <ErrorMessage {...(isRefused && { title: refusal.title, description: refusal.detail })} />
        )
      }
      paddingBottom={canAdd ? dimensions.margin_m + dimensions.margin_xxxl : dimensions.margin_m}
    >
      {canAdd && (
        <FullButton
          floatingBottom
          title={t('add_document')}
          onPress={() => navigation.navigate(ScreenCodes.services.documentDelivery.upload, { type: 'add', webview })}
          style={styles.add}
        />
      )}
      {isOpeningFile && <Loading />}
    </PublishedList>
  );
}
