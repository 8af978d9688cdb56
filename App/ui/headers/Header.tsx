/*
 * Adds behaviour to HeaderContent: the way back, the choice between closing and going back, and
 * the search state. The search toggle reports opening and closing to this component, which hides
 * or shows the rest through isSearching. Owners reach the drop-down and the search through the
 * handle, which forwards to two inner refs.
 */
import { useNavigation, useNavigationState } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { checkGoBack } from '../../core/menu/checkGoBack';
import { BuildConfig } from '../../platform/BuildConfig';
import type { DropDownTextHandle } from '../fields/DropDownText';
import { HeaderContent, type HeaderLayoutProps } from './HeaderContent';
import type { SearchToggleHandle } from './SearchToggle';

export interface HeaderHandle {
  /** Selects a drop-down item without reporting it. */
  resetDropDownIndex: (index: number) => void;
  cancelSearch: () => void;
}

export interface HeaderProps<Item extends object> extends HeaderLayoutProps<Item> {
  ref?: Ref<HeaderHandle>;
}

export function Header<Item extends object>({ ref, goBack, close, ...layout }: HeaderProps<Item>) {
  const navigation = useNavigation();
  // A navigation state without a history gives undefined here, which isn't 1, so the back button
  // stays.
  const isFirstScreen = useNavigationState((state) => state.history?.length === 1);
  const [isSearching, setIsSearching] = useState(false);
  const dropDown = useRef<DropDownTextHandle>(null);
  const search = useRef<SearchToggleHandle>(null);

  const toggleSearch = (opened: boolean) => {
    // The list lies in a sheet apart from the header, so hiding the drop-down wouldn't close it.
    dropDown.current?.showModal(false);
    setIsSearching(opened);
  };

  // The handle can be made once: its methods read the refs when called, and the state setter never
  // changes. Without a drop-down or a search the calls do nothing.
  useImperativeHandle(
    ref,
    () => ({
      resetDropDownIndex: (index) => dropDown.current?.resetSelectedIndex(index),
      cancelSearch() {
        search.current?.cancelSearch();
        // Set directly, so the title returns without waiting for a report from the toggle.
        setIsSearching(false);
      },
    }),
    [],
  );

  return (
    <HeaderContent
      {...layout}
      goBack={goBack ?? (() => checkGoBack(navigation, navigation.getState()))}
      close={close || (BuildConfig.SDK && isFirstScreen)}
      dropDownRef={dropDown}
      searchRef={search}
      isSearching={isSearching}
      setIsSearching={toggleSearch}
    />
  );
}
