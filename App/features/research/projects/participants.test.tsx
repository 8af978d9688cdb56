/*
 * Checks that the participants tab gives each member of a team one row, and that the team's title
 * comes once, before the names.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ResearchProjectDetailTabs } from './components/ResearchProjectDetailTabs';

test('everybody in a team has a row of their own, and the first one its title', () => {
  const names = Array.from({ length: 3 }, (_, index) => `Member ${index}`);
  const team = names.map((nombre_investigador) => ({ nombre_investigador }));
  const rows = ResearchProjectDetailTabs[0]?.rowsOf({ participantes: [{ equipo_investigador: team }] });
  expect(rows).toHaveLength(names.length);
  // PeriodFact, inside each contact card, reads user.timeZone, so the store must hold a user, if
  // an empty one.
  render(<Provider store={legacy_createStore(() => ({ user: {} }))}>{rows}</Provider>);
  const headings = screen.getAllByRole('header').map(({ props }) => props.children);
  // Three members make four headings; the title may be any string, whatever its translation.
  expect(headings).toEqual([expect.any(String), ...names]);
});
