import { useState } from 'react';
import { FullScreenTextSelector, type FullScreenTextSelectorProps } from '../../../ui/fields/FullScreenTextSelector';
import type { CatalogOption } from '../SubjectsCatalogApi';

interface PagedSelectorProps
  extends Omit<FullScreenTextSelectorProps<CatalogOption>, 'ref' | 'getNewPage' | 'itemKey' | 'itemName'> {
  request: (page: number) => void;
}

/**
 * Chooses among options that depend on another choice, whose name is this field's `key`: what the slice holds before
 * the first request may belong to another one.
 */
export function PagedSelector({ options, request, ...selector }: PagedSelectorProps) {
  const [isAsked, setIsAsked] = useState(false);
  return (
    <FullScreenTextSelector
      {...selector}
      options={isAsked ? options : null}
      itemKey={({ name }) => name}
      getNewPage={(_search, page) => {
        setIsAsked(true);
        request(page);
      }}
    />
  );
}
