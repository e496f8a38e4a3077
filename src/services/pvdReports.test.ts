import { expect, test, vi } from 'vitest';
import { sessionCredentials } from '@/platform/secrets';
import type { Trouble } from '../../backend/world';
import { demo } from '../../tests/demo';
import { orderReport, type Report } from './pvdReports';

vi.mock('@/navigation/go', () => ({ go: vi.fn() }));

const server = demo();
const period = { fund_No: '', startDate: '20240229', endDate: '20240229' } as const;
const report: Report = { textmenu: 'Investment_Tab1', sendparam: period };
const isReport = ({ path }: { path: string }) => path.endsWith('inquiryRebalanceReport');

test.each<[string, Omit<Trouble, 'path' | 'times'>]>([
  ['ERR', { how: 'fail' }],
  ['ERR', { how: 'drop' }],
  ['ERR', { how: 'answer', body: { value: 200, data: {} } }],
  ['ERR', { how: 'answer', status: 500, body: { data: { resultSatus: 'SUC' } } }],
  ['NO_DATA', { how: 'answer', body: { data: { resultSatus: 'NO_DATA' } } }],
  ['SUC', { how: 'answer', body: { data: { resultSatus: 'SUC' } } }],
])('%s comes of %j, and a report is never ordered twice', async (said, trouble) => {
  await sessionCredentials.set(server.signIn('ploy'));
  server.world.calls = [];
  server.world.troubles = [{ path: 'inquiryRebalanceReport', times: 1, ...trouble }];
  expect(await orderReport(report)).toBe(said);
  expect(server.world.calls.filter(isReport)).toHaveLength(1);
});
