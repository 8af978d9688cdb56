/*
 * Shows the HTML text about getting access, with loading and failure handled by HtmlScreen. Coming
 * into focus sends a request if the slice has no text yet; the answer returns through the slice
 * and is drawn from there.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { useFocus } from '../../ui/hooks/useFocus';
import { BrandLineIcon } from '../../ui/pictures/BrandLineIcon';
import { HtmlScreen } from '../../ui/screens/HtmlScreen';
import LoginInformationActions from './loginInformationSlice';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({ title: { ...fonts.roboto_bold_24, color: colors.general_1 } });

/** How to get an account, for those who have none yet. */
export function LoginInformationScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // The loading and error flags are shared with the request for the recovery address, so they can
  // change on account of that one too.
  const { information, loading, isServiceError } = useSlice(
    'loginInformation',
    'information',
    'loading',
    'isServiceError',
  );
  useFocus(() => {
    // A stored text isn't fetched again. After a failure or an empty answer information is still
    // null, so the next visit tries once more.
    if (!information) dispatch(LoginInformationActions.loginInformationRequest());
  });

  return (
    <HtmlScreen
      fullScreen
      header={<TransparentHeader />}
      heading={
        <>
          <Text style={styles.title} accessibilityRole="header">
            {t('login_info_title')}
          </Text>
          <BrandLineIcon />
        </>
      }
      html={information}
      loading={loading}
      isServiceError={isServiceError}
    />
  );
}
