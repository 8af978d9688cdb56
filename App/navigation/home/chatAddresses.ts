import type { AppConfig } from '../../core/config/appConfig';

/** Where the chat channels lead that the university has switched on; one without an address isn't offered. */
export function chatAddresses(homePage?: AppConfig['homePage'] | null) {
  const { webViewUrlActive, webViewUrl, whatsappUrlActive, whatsappUrl } = homePage ?? {};
  return {
    chatbot: webViewUrlActive === 'on' ? webViewUrl?.trim() : undefined,
    whatsapp: whatsappUrlActive === 'on' ? whatsappUrl?.trim() : undefined,
  };
}
