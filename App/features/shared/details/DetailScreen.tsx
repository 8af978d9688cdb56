import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Header } from '../../../ui/headers/Header';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import type { Connection } from '../useConnection';
import { ContentOrMessage, type ContentOrMessageProps } from './ContentOrMessage';

interface DetailScreenProps extends ContentOrMessageProps, Pick<Connection, 'isWaiting'> {
  title?: string | null;
  /** The screen waits for something besides its record. */
  isBusy?: boolean;
  /** What lies over the page: its sheets, a floating button. */
  over?: ReactNode;
}

/** The page of one record under the screen's title, or what to tell in its place. */
export function DetailScreen({ title, isWaiting, isBusy, over, ...content }: DetailScreenProps) {
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false}>
        <BouncesView />
        <Header title={title ?? undefined} />
        <ContentOrMessage {...content} />
      </ScrollView>
      {over}
      {(content.isLoading || isWaiting || isBusy) && <Loading />}
    </ScreenView>
  );
}
