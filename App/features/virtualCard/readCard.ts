import { t } from '../../core/i18n/Translator';
import type { CardItem } from './VCardApi';

export const VirtualCardTypes = { barcode: 'barcode', qr_static: 'qr_static' } as const;

export interface VirtualCardTab {
  key: keyof typeof VirtualCardTypes;
  name: string;
  codbar?: CardItem['codbar'];
  qr_static?: CardItem['qr_static'];
}

/** A card as the screen renders it, whichever source it is from. */
export interface VirtualCardData extends CardItem {
  descripcion?: string | null;
  tabs: VirtualCardTab[];
}

export const getVirtualCardTabsMapping = () =>
  [
    { key: VirtualCardTypes.barcode, name: t('barcode_tag') },
    { key: VirtualCardTypes.qr_static, name: t('qr_static_tag') },
  ] as const;

/** A tab for each code that the card has. The QR code comes first, unless "qr_static" is the main tab. */
export function getTabs(item: CardItem): VirtualCardTab[] {
  const [barcode, qr] = getVirtualCardTabsMapping();
  const barcodeTab = { ...barcode, codbar: item.codBar || item.barcode || item.codbar };
  const qrTab = { ...qr, qr_static: item.codQR || item.identification_card };
  const tabs: VirtualCardTab[] =
    item.main_tab === VirtualCardTypes.qr_static ? [barcodeTab, qrTab] : [qrTab, barcodeTab];
  return tabs.filter(({ codbar, qr_static }) => codbar || qr_static);
}

const line = (label: string, value: CardItem['documento']) => (value ? `${label}: ${value}` : null);

/** What each source has for the fields that the screen renders; the person's own card names them as they are. */
const SOURCES = {
  own: ({ linea2 }: CardItem) => ({ descripcion: linea2 }),
  alternative: (item: CardItem) => ({
    extnya: item.nombre_completo,
    linea1: item.perfil,
    descripcion: item.dato2,
    identificationCard: line('CC', item.documento),
    endValidty: line(t('validity'), item.vigencia),
    foto: item.foto,
    urlFoto: false,
    showLogo: item.show_logo === 'true',
    codbar: item.codBar,
    qr_static: item.codQR,
  }),
  contentService: (item: CardItem) => ({
    extnya: item.name_surname,
    linea1: item.profile,
    descripcion: item.degree?.split(/\r?\n/)[0],
    identificationCard: line('CC', item.identification_card),
    endValidty: line(t('validity'), item.end_validity),
    foto: item.manual_photo || item.photo,
    urlFoto: true,
    showLogo: item.show_logo === 'true',
    codbar: item.identification_card,
    qr_static: item.identification_card,
  }),
};

export type CardSource = keyof typeof SOURCES;

export function readCard(source: CardSource, item: CardItem): VirtualCardData {
  const card: CardItem = { ...item, ...SOURCES[source](item) };
  const tabs = getTabs(item);
  // A tab may be there because of another field than the one to show, which can be empty.
  const [codbar, qr_static] = [tabs.find((tab) => tab.codbar)?.codbar, tabs.find((tab) => tab.qr_static)?.qr_static];
  return { ...card, codbar: card.codbar || codbar, qr_static: card.qr_static || qr_static, tabs };
}
