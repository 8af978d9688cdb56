import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsConnected } from '../../core/config/useIsConnected';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import UserActions from '../../core/user/userSlice';
import { useFocus } from '../../ui/hooks/useFocus';
import { useOnChange } from '../../ui/hooks/useOnChange';
import { useReturns } from '../../ui/hooks/useReturns';
import { ConnectionErrorMessage } from '../../ui/messages/ConnectionErrorMessage';
import { Loading } from '../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../ui/messages/ServiceErrorMessage';

interface MenuMessageProps {
  /** Shown when nothing of the menu is missing. */
  children?: ReactNode;
  showIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ loading: { height: dimensions.size_112 } });

/**
 * Says why services are missing while the menu or the person's roles can't be had, and has them asked for again each time
 * one comes to its screen, or back to the app after a long time.
 */
export function MenuMessage({ children, showIcon, style }: MenuMessageProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { roles, isWebviewServiceError, loadingMenu } = useSlice(
    'user',
    'roles',
    'isWebviewServiceError',
    'loadingMenu',
  );
  const isConnected = useIsConnected();
  const [isWaiting, setIsWaiting] = useState(false);
  const repair = () => {
    dispatch(UserActions.repairMenuRequest());
  };
  useFocus(repair);
  useOnChange(useReturns(), () => {
    if (navigation.isFocused()) repair();
  });

  if (roles && !isWebviewServiceError) return children;
  if (loadingMenu || isWaiting) {
    return (
      <View style={[styles.loading, style]}>
        <Loading />
      </View>
    );
  }
  // It is asked for again when the connection is back.
  return isConnected ? (
    <ServiceErrorMessage showIcon={showIcon} style={style} />
  ) : (
    <ConnectionErrorMessage showIcon={showIcon} setLoading={setIsWaiting} style={style} />
  );
}
