/*
 * Draws a floating button that opens the form for a new request and passes the current menu entry
 * along. It takes no more than the `message` of a paged list, so a screen can spread its whole
 * paging result into it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import type { PagedList } from '../../shared/lists/usePagedRequest';
import { useMenuEntry } from '../../shared/menuEntry';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ button: { margin: dimensions.margin_m } });

/** Leads to a new request, over a list that isn't cut off from the back end. */
export function AddRequestButton({ message }: Pick<PagedList<unknown>, 'message'>) {
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  const webview = useMenuEntry();
  // This has to stay below the hooks, which React needs in the same order on each render, also
  // when the button is hidden.
  if (message === 'offline' || message === 'failed') return null;
  return (
    <FullButton
      floatingBottom
      title={t('absences_permissions_add_request')}
      onPress={() => navigation.navigate(ScreenCodes.rrhh.absencesPermissions.addRequest, { webview })}
      style={styles.button}
    />
  );
}
