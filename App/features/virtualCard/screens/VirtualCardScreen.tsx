import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { FullButton } from '../../../ui/buttons/FullButton';
import { useFocus } from '../../../ui/hooks/useFocus';
import { useParameters } from '../../../ui/hooks/useParameters';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { ScreenView } from '../../../ui/screens/ScreenView';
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
  const isCms = !!useParameters<'VIRTUAL_CARD_CMS'>()?.cms;
  const { data, useCardCMS, loading, isSuccess, error } = useSlice(
    'vCard',
    'data',
    'useCardCMS',
    'loading',
    'isSuccess',
    'error',
  );
  const openInformation = useCardInformation();

  const load = () => dispatch(VCardActions.vCardRequest(isCms));
  // Before the screen is drawn, or it would begin with an earlier card.
  useLayoutEffect(() => {
    load();
  }, []);
  const isOwn = useCardCMS === isCms;
  useFocus((isOpening) => {
    if (!isOpening && !isOwn) load();
  });

  const getContent = () => {
    if (loading || !isOwn) return <Loading />;
    if (isSuccess && data) {
      return (
        <>
          <CardBand card={data} />
          <CardLines card={data} />
          <CardCodes card={data} />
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
        <ServiceErrorMessage description={error ?? undefined} />
        {openInformation && (
          <FullButton title={t('virtual_card_info')} onPress={openInformation} style={styles.button} />
        )}
      </>
    );
  };

  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <BouncesView />
        <ServiceHeader />
        {getContent()}
      </ScrollView>
    </ScreenView>
  );
}
