import { expect, test, vi } from 'vitest';
import { sessionCredentials } from '@/platform/secrets';
import type { Trouble } from '../../../backend/world';
import { demo } from '../../../tests/demo';
import { pvdReportPaths } from '../paths/pvdPaths';
import { orderReport, type Report, reportList } from './pvdReports';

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

test.each<[string, Omit<Trouble, 'path'>, boolean | undefined]>([
  ['nothing for once', { how: 'answer', times: 1, body: { value: 200, data: null } }, true],
  ['nothing', { how: 'answer', times: 9, body: { value: 200, data: null } }, false],
  ['404', { how: 'answer', status: 404, times: 9 }, false],
  ['a failure', { how: 'fail', times: 9 }, undefined],
])('the statements of a fund that answers %s', async (_, trouble, hasAny) => {
  await sessionCredentials.set(server.signIn('ploy'));
  server.world.troubles = [{ path: 'monthYear', ...trouble }];
  const halves = await reportList(pvdReportPaths.halfYears);
  expect(halves && halves.length > 0).toBe(hasAny);
});
