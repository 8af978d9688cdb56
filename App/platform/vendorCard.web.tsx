/*
 * Shows the replacement and notes, once on mounting, what the card was given, without its tokens
 * and logo.
 */
import { useEffect } from 'react';
import { record } from './recorder.web';
import type { VendorCardProps } from './vendorCardProps';

export function VendorCard({ card, replacement }: VendorCardProps) {
  useEffect(() => {
    const { tokens, universityLogo, ...shown } = card;
    record('vendorCard', shown);
  }, []);
  return replacement;
}
