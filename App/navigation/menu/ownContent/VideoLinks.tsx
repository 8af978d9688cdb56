/*
 * Draws a LinkCard for each video, in the order given, with the title as its name where there is
 * one.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { OwnContentSection } from '../../../core/menu/webviewSlice';
import { LinkCard } from './LinkCard';

interface VideoLinksProps {
  videos?: OwnContentSection['videos'];
  style?: StyleProp<ViewStyle>;
}

export const VideoLinks = ({ videos, style }: VideoLinksProps) =>
  videos?.map(({ link, title }, index) => <LinkCard key={index} name={title} link={link} style={style} />);
