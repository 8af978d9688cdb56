import { useCallback, useRef } from 'react';
import { useAppSelector } from '../../../core/store/hooks';
import { useOnChange } from '../../../ui/hooks/useOnChange';

/** Gives a function that tells once of each change of the chosen campus, for a screen that is returned to. */
export function useCampusChange(): () => boolean {
  const campus = useAppSelector((state) => state.config.campusPreference);
  const hasChanged = useRef(false);
  useOnChange(campus, () => {
    hasChanged.current = true;
  });
  return useCallback(() => {
    const isNews = hasChanged.current;
    hasChanged.current = false;
    return isNews;
  }, []);
}
