/*
 * Offers the chat channels that chatAddresses reports, through a handle whose open() decides
 * whether a choice is needed at all. With both addresses present the sheet rises with two buttons;
 * with one, that channel opens straight away and the sheet stays down; with none, nothing happens.
 * The chatbot opens as a webview entry inside the app, while WhatsApp leaves through a platform
 * link.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { serviceErrorLog } from '../../core/logs';
import type { ScreenOpener } from '../../core/menu/navigateWebview';
import { useOpenEntry } from '../../core/menu/useOpenEntry';
import { WebviewScreenTypes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { canOpenLink, openLink } from '../../platform/links';
import { Touchable } from '../../ui/buttons/Touchable';
import { BottomModal, type BottomModalHandle } from '../../ui/sheets/BottomModal';
import { chatAddresses } from './chatAddresses';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'center', gap: dimensions.margin_xxxl },
    channel: { alignItems: 'center' },
    label: { ...fonts.regular, color: colors.general_1, margin: dimensions.margin_s },
  });

/**
 * Errors end here in the log, so callers can await this without a catch. An address the device
 * can't open is passed over silently.
 */
async function openChat(address: string): Promise<void> {
  try {
    if (await canOpenLink(address)) await openLink(address);
  } catch (error) {
    serviceErrorLog(error);
  }
}

/** Leads to the university's chat; asks which one when there are two. */
export function ChatModal({ ref, navigation }: { ref?: Ref<BottomModalHandle>; navigation: ScreenOpener }) {
  const openEntry = useOpenEntry(navigation);
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const homePage = useAppSelector((state) => state.config.appConfig?.homePage);
  const { chatbot, whatsapp } = chatAddresses(homePage);
  const modal = useRef<BottomModalHandle>(null);

  const openChatbot = () => {
    modal.current?.close();
    openEntry({ webviewScreen: WebviewScreenTypes.link, url: chatbot, title: null });
  };
  const openWhatsapp = async () => {
    // For an address A and the message hi the link becomes A?text=hi; without a message the
    // address goes out as it stands.
    const message = homePage?.whatsappMessage;
    await openChat(message ? `${whatsapp}?text=${message}` : (whatsapp ?? ''));
    // Reached also after a failed link, because openChat doesn't let its errors through.
    modal.current?.close();
  };

  // Without a dependency list the handle is rebuilt on each render, so open() sees the current
  // addresses. An empty list would freeze those of the first render.
  useImperativeHandle(ref, () => ({
    open() {
      if (whatsapp && chatbot) modal.current?.open();
      else if (whatsapp) openWhatsapp();
      else if (chatbot) openChatbot();
    },
    close: () => modal.current?.close(),
  }));

  // Both channels can be listed unconditionally, because the sheet rises only when both addresses
  // exist.
  const channels = [
    { icon: images.chatbot, label: t('chatbot_chat_modal'), open: openChatbot },
    { icon: images.whatsapp, label: t('whatsapp_chat_modal'), open: openWhatsapp },
  ];
  return (
    <BottomModal ref={modal} accessibilityLabel={t('chatbot_chat_modal')} testID="chatModal">
      <View style={styles.row}>
        {channels.map(({ icon: Icon, label, open }) => (
          <Touchable key={label} style={styles.channel} onPress={open}>
            <Icon width={dimensions.size_56} height={dimensions.size_56} stroke={colors.general_1} />
            <Text style={styles.label}>{label}</Text>
          </Touchable>
        ))}
      </View>
    </BottomModal>
  );
}
