import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { PaginatedScrollView, type PaginatedScrollViewHandle } from './PaginatedScrollView';
import type { VirtualListProps } from './VirtualList';

/**
 * Overwritten at each render, so it has to be read anew after each step: an older copy would hold
 * old rows and an old callback.
 */
let mockList: VirtualListProps<{ id: string }>;
jest.mock('./VirtualList', () => ({
  VirtualList: (props: typeof mockList) => {
    mockList = props;
    return null;
  },
}));

const END = 'end';
const RESET = 'reset';
const LAST = 'last page';
const FAILED = 'failed';
/**
 * One row per letter, 'ab' giving ids a and b, and '' an empty page. The objects are new at each
 * call, so a repeated 'ab' is a newly received page with known ids.
 */
const page = (ids: string) => Array.from(ids, (id) => ({ id }));

// A step is a received page ("ab", "" when empty), one that failed, the end coming into view, or a reset.
test.each([
  { steps: ['ab', END, 'c', END, '', END], rows: 'abc', asked: [1, 2] },
  { steps: ['ab', END, END, 'c', END], rows: 'abc', asked: [1, 1, 2] },
  { steps: ['ab', END, 'ab', END], rows: 'ab', asked: [1, 2] },
  { steps: ['ab', END, 'c', RESET, END], rows: 'abc', asked: [1] },
  { steps: ['ab', END, 'c', RESET, 'x', END], rows: 'x', asked: [1, 1] },
  { steps: ['ab', RESET, 'ab', END, 'c'], rows: 'abc', asked: [1] },
  { steps: ['ab', END, '', RESET, ''], rows: '', asked: [1] },
  { steps: ['ab', END, FAILED, END, 'c', END], rows: 'abc', asked: [1, 1, 2] },
  { steps: ['ab', END, LAST, 'c', END], rows: 'abc', asked: [1] },
  { steps: ['ab', LAST, 'c', 'd'], rows: 'd', asked: [] },
  { steps: [END], rows: '', asked: [] },
  { steps: ['ab', END], initialPage: 3, rows: 'ab', asked: [4] },
])('$steps: shows $rows, asks for $asked', ({ steps, rows, asked, initialPage }) => {
  const ref = createRef<PaginatedScrollViewHandle>();
  const requestNewPage = jest.fn();
  const onPagesUpdate = jest.fn();
  // The LAST step only sets this flag; the list learns of it with the next page that is rendered.
  let isLast = false;
  const list = (newPageData?: { id: string }[] | null) => (
    <PaginatedScrollView
      ref={ref}
      newPageData={newPageData}
      requestNewPage={requestNewPage}
      onPagesUpdate={onPagesUpdate}
      disablePagination={isLast}
      initialPage={initialPage}
    />
  );
  render(list());
  // For 'ab', END, FAILED, END, 'c', END: the first end asks for page 1, null arrives in its
  // place, the next end asks for 1 again, 'c' is appended, and the last end asks for 2.
  for (const step of steps) {
    if (step === END) act(() => mockList.onEndReached?.());
    else if (step === RESET) act(() => ref.current?.reset());
    else if (step === LAST) isLast = true;
    else if (step === FAILED) screen.rerender(list(null));
    else screen.rerender(list(page(step)));
  }
  expect(mockList.rows).toEqual(page(rows));
  expect(requestNewPage.mock.calls.flat()).toEqual(asked);
  // The case with a single step never receives a page, so it has no update to compare.
  if (steps.length > 1) expect(onPagesUpdate).toHaveBeenLastCalledWith(page(rows));
});

test('a page that is only filtered anew is no answer to a reset', () => {
  const ref = createRef<PaginatedScrollViewHandle>();
  const records = page('ab');
  render(<PaginatedScrollView ref={ref} newPageData={records} />);
  act(() => ref.current?.reset());
  // The copy is a new array of the same record objects, as a filter would make it. It must leave
  // the reset pending, so that 'x' replaces the rows instead of joining them.
  screen.rerender(<PaginatedScrollView ref={ref} newPageData={[...records]} />);
  screen.rerender(<PaginatedScrollView ref={ref} newPageData={page('x')} />);
  expect(mockList.rows).toEqual(page('x'));
});
