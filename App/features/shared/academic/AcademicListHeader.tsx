import { StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { BasicTags } from '../../../ui/chips/BasicTags';
import { EntryHeader } from '../../../ui/headers/EntryHeader';
import { ShadowSearchBar, type ShadowSearchBarProps } from '../../../ui/headers/ShadowSearchBar';
import { useMenuEntry } from '../menuEntry';
import { Credits } from './Credits';
import type { ListChoice } from './usePlanAndPeriod';

/** How many of a plan's credits are passed, as the marks tell it. */
export interface CreditsSummary {
  creditos_conseguidos?: number | null;
  creditos_requeridos?: number | null;
  /** "S": the required ones are shown. */
  mostrar_requeridos?: string | null;
}

export interface AcademicListHeaderProps
  extends Pick<ShadowSearchBarProps, 'searchText' | 'placeHolder' | 'onSubmit' | 'onPressCloseButton'> {
  /** What `usePlanAndPeriod` gives, or another hook beside it. */
  choice: ListChoice;
  credits?: CreditsSummary | null;
  showSearchBar?: boolean;
  /** Called when editing ends, with nothing when the field was emptied. */
  onSearch?: (text?: string) => void;
  testID?: string;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    periods: { marginTop: dimensions.margin_m - dimensions.margin_s / 2, marginBottom: dimensions.margin_s },
    search: { marginVertical: dimensions.margin_s },
  });

/** The head of the academic lists: the study plan under the title, and below it credits, periods and a search. */
export function AcademicListHeader({
  choice: { studyPlans, plan, choosePlan, periods, period, choosePeriod },
  credits,
  showSearchBar,
  onSearch,
  testID = 'marksHeader',
  ...search
}: AcademicListHeaderProps) {
  const styles = useStyles(getStyles);
  return (
    <View testID={testID}>
      <EntryHeader
        entry={useMenuEntry()}
        dropDownItems={studyPlans ?? undefined}
        dropDownItem={plan}
        onSelectDropDown={choosePlan}
      />
      {credits && (
        <Credits
          validCredits={credits.creditos_conseguidos}
          totalCredits={credits.mostrar_requeridos === 'S' ? credits.creditos_requeridos : undefined}
        />
      )}
      {periods && (
        <View style={styles.periods}>
          <BasicTags
            tags={periods}
            activeTags={period && [period.tid]}
            onPressTag={([tid]) => tid && choosePeriod?.(tid)}
            allowMultipleSelection={false}
            allowDeselectAll={false}
            accesibilityLabel={t('period')}
          />
        </View>
      )}
      {showSearchBar && <ShadowSearchBar {...search} onEndEditing={onSearch} style={styles.search} />}
    </View>
  );
}
