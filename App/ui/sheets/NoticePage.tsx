/*
 * Fills a full-screen sheet with a picture message and, below it, whatever the caller passes as
 * children. All other props go to PictureMessage untouched, and the sheet itself comes from
 * ScreenViewModal.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { PictureMessage, type PictureMessageProps } from '../messages/PictureMessage';
import { NoticeBackgroundContainer } from '../screens/NoticeBackgroundContainer';
import { ScreenViewModal } from '../screens/ScreenViewModal';

/**
 * The picture's own `children` are taken out, so that the buttons can't be mistaken for part of
 * the message that the spread hands on.
 */
interface NoticePageProps extends Omit<PictureMessageProps, 'children'> {
  /** The buttons at its foot. */
  children: ReactNode;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ page: { padding: dimensions.margin_m, gap: dimensions.margin_m } });

/** What a full-screen sheet shows that the university has something to say with. */
export function NoticePage({ children, ...message }: NoticePageProps) {
  const styles = useStyles(getStyles);
  return (
    <ScreenViewModal fullScreen>
      <NoticeBackgroundContainer style={styles.page}>
        <PictureMessage {...message} />
        {children}
      </NoticeBackgroundContainer>
    </ScreenViewModal>
  );
}
