/*
 * Requests the card and renders it, or the reason why there is none. Two routes use this screen
 * and one slice, so it first checks whose answer the slice holds, then derives what may be shown
 * from the answer, the connection and what was there at the opening. The result goes to the band,
 * the lines and the codes, or to an error message.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { FullButton } from '../../../ui/buttons/FullButton';
import { useLastKnown } from '../../../ui/hooks/useLastKnown';
import { useParameters } from '../../../ui/hooks/useParameters';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import { CardBand } from '../components/CardBand';
import { CardCodes } from '../components/CardCodes';
import { CardLines } from '../components/CardLines';
import { useCardInformation } from '../useCardInformation';
import { VCardActions } from '../vCardSlice';

const getStyles = ({ colors, dimensions }: Theme) => {
  const linkColor = readableColor(colors.white, colors.primary);
  return {
    linkColor,
    ...StyleSheet.create({
      page: { flexGrow: 1 },
      footer: {
        marginTop: 'auto',
        alignItems: 'center',
        padding: dimensions.margin_m,
        backgroundColor: colors.primary,
      },
      link: { textDecorationLine: 'underline' },
      button: { marginTop: 'auto', padding: dimensions.margin_m },
    }),
  };
};

/** The person's university card, to be shown and scanned. */
export function VirtualCardScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // Decides which card is requested, and is compared with the slice to recognise the answer.
  const isCms = !!useParameters<'VIRTUAL_CARD_CMS'>()?.cms;
  const { data, useCardCMS, loading, isSuccess, error } = useSlice(
    'vCard',
    'data',
    'useCardCMS',
    'loading',
    'isSuccess',
    'error',
  );
  // Undefined where there is nothing to open, which hides the button in both layouts below.
  const openInformation = useCardInformation();
  const isConnected = useIsConnected();

  // If the last request was for the content service's card and this screen wants the other, the
  // slice's `data`, `error` and `loading` are not about this screen.
  const isOwn = useCardCMS === isCms;
  const isAnswered = isOwn && !loading;
  /** The card, or why there is none. It stays on show when the connection is lost and when the other screen asks. */
  const known = useLastKnown(isAnswered ? (isSuccess ? data : error) : null);
  // `useState` keeps the value of the first render, so this remains the card from before the
  // opening. The comparison below is by identity: `readCard` builds a new object for each answer,
  // so a renewed card counts as new even with equal content.
  const [openedOver] = useState(data);
  /** It has come since the opening, and stays while it is renewed: somebody may be holding it to a scanner. */
  const isCurrent = !!known && known !== openedOver;
  // A failure without a reason, such as a status 500, gives up a card from before the opening when
  // there is a connection. Without one, that card is kept.
  const answer = !isCurrent && isConnected && isAnswered && !isSuccess && !error ? null : known;
  // For this screen's own request the slice's flag counts; while the slice is the other screen's,
  // it loads until something is known. A current card is never replaced by the loading state.
  const isLoading = !isCurrent && isConnected && (isOwn ? loading : !known);
  const connection = useDetailRequest('', {
    // What was on its way when the connection went may never come.
    isHere: !!answer && !isLoading,
    request: () => dispatch(VCardActions.vCardRequest(isCms)),
    isRenewed: true,
  });

  // The answer is a card, a text with the reason, or null. Since `typeof null` is "object" too, it
  // is tested for being there first.
  const getContent = () => {
    if (answer && typeof answer === 'object') {
      return (
        <>
          <CardBand card={answer} />
          <CardLines card={answer} />
          <CardCodes card={answer} />
          {openInformation && (
            <View style={styles.footer}>
              <Button
                label={t('virtual_card_info')}
                textIconColor={styles.linkColor}
                labelStyle={styles.link}
                onPress={openInformation}
              />
            </View>
          )}
        </>
      );
    }
    return (
      <>
        <ServiceErrorMessage description={answer ?? undefined} />
        {openInformation && (
          <FullButton title={t('virtual_card_info')} onPress={openInformation} style={styles.button} />
        )}
      </>
    );
  };

  // The content is built only once loading is over, because without an answer it would be the
  // error message.
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <BouncesView />
        <ServiceHeader />
        <ContentOrMessage {...connection} isLoading={isLoading} isServiceError>
          {!isLoading && getContent()}
        </ContentOrMessage>
      </ScrollView>
      {(isLoading || connection.isWaiting) && <Loading />}
    </ScreenView>
  );
}
