import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Action } from '../../../core/store/action';
import { useAppDispatch } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { TranslationKey } from '../../../translations/en';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import type { StoredList } from '../../shared/lists/storedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import type { ReducedProject } from '../lookups/ConfigInvestigationApi';
import { ProjectSelector } from './ProjectSelector';

interface ProjectListProps<Item> {
  list: StoredList<Item>;
  /** For all projects when none is chosen. */
  request: (project: ReducedProject | undefined, page: number) => Action;
  selectorLabel: TranslationKey;
  /** A list that can be searched. Its workflow takes the text from the slice. */
  search?: { placeholder: TranslationKey; store: (text?: string) => Action };
  /** How often records were changed: each time the list begins anew. */
  changeCount?: number;
  /** The screen waits for something besides its list. */
  isBusy?: boolean;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Below the choice of a project. */
  children?: ReactNode;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    header: { marginBottom: dimensions.margin_m - dimensions.margin_s / 2 },
    field: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m },
  });

/** The screen of what belongs to one of the researcher's projects or to all of them. */
export function ProjectList<Item>({
  list,
  request,
  selectorLabel,
  search,
  changeCount,
  isBusy,
  renderItem,
  children,
}: ProjectListProps<Item>) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const opened = useParameters<'CONTRACTS' | 'MILESTONES' | 'SITUATION_FUNDS'>()?.project;
  const [project, setProject] = useState(opened);
  const [text, setText] = useState<string>();
  const pages = usePagedRequest(
    { project: project?.codigo_proyecto, text, changeCount },
    (_question, page) => {
      // A screen opened earlier may have stored its own.
      if (search) dispatch(search.store(text));
      dispatch(request(project, page));
    },
    list,
  );
  return (
    <PublishedList
      {...pages}
      isLoading={pages.isLoading || !!isBusy}
      header={
        <View style={styles.header}>
          <ServiceHeader />
          {search && (
            <ShadowSearchBar
              searchText={text}
              placeHolder={t(search.placeholder)}
              onEndEditing={setText}
              style={styles.field}
            />
          )}
          <ProjectSelector
            label={t(selectorLabel)}
            project={project}
            onChange={(choice) => setProject(choice ?? undefined)}
            style={styles.field}
          />
          {children}
        </View>
      }
      renderItem={renderItem}
      emptyMessage={<ErrorMessage />}
    />
  );
}
