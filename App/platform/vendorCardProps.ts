import type { ReactNode } from 'react';

/** What the card vendor's view is given, by its own names. */
export interface VendorCardData {
  primaryColor?: string;
  secondaryColor?: string;
  terciaryColor?: string;
  general1Color: string;
  general2Color: string;
  general3Color: string;
  whiteColor: string;
  statusGreenColor: string;
  colorBackground: string;
  urlBackend: string;
  moreInfoUrl: string;
  universityLogo: string;
  tokens: readonly unknown[];
  userId: string;
}

export interface VendorCardProps {
  card: VendorCardData;
  /** The size of the area that the card fills. */
  width: number;
  height: number;
  /** Takes the place of the card in a build without the vendor's view. */
  replacement: ReactNode;
}
