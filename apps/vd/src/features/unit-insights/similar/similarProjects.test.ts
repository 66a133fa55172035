import dayjs from 'dayjs';
import type { Transaction } from '../store/records';
import { districtText } from './SimilarTransactions';
import { latestOfEach, sortProjectsByDistance } from './useSimilarProjects';

const edge = (projectName: string, latitude?: number, more: Partial<Transaction> = {}) => ({
  node: { id: projectName, projectName, latitude, longitude: latitude && 103.9, ...more },
});

test('the nearest project comes first, behind the one on show', () => {
  const others = [edge('Far', 1.4), edge('Nowhere'), edge('Near', 1.31), edge('Here', 1.3)];
  const names = (latitude?: number) => sortProjectsByDistance(others, edge('Here', latitude));
  expect(names(1.3)).toEqual(['Here', 'Near', 'Far', 'Nowhere']);
  expect(names()).toEqual(['Far', 'Nowhere', 'Near', 'Here']);
  expect(sortProjectsByDistance([], edge('Here', 1.3))).toEqual([]);
});

test('a project counts by its latest transaction, when that is recent', () => {
  const ago = (years: number) => dayjs().subtract(years, 'year').format('YYYY-MM-DD');
  const edges = [
    edge('Busy', 1, { id: 'new', contractDate: ago(1) }),
    edge('Busy', 1, { id: 'old', contractDate: ago(2) }),
    edge('Sleepy', 1, { contractDate: ago(4) }),
    edge('Undated', 1),
  ];
  expect(latestOfEach(edges).map(({ node }) => node.id)).toEqual(['new']);
});

test('a district is written with its places in brackets', () => {
  expect(['D18 Pasir Ris, Tampines', 'D18', ''].map(districtText)).toEqual([
    'D18 (Pasir Ris, Tampines)',
    'D18',
    '',
  ]);
});
