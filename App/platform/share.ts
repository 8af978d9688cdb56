import { Platform, Share } from 'react-native';

export interface SharedLink {
  url: string;
  title: string;
}

/** Opens the share sheet for a web address. Android's shares texts only, so the address goes as one. */
export async function shareLink({ url, title }: SharedLink): Promise<void> {
  await Share.share(Platform.OS === 'android' ? { message: url, title } : { url, title }, { dialogTitle: title });
}
