import { query, refuse } from '../checks';
import { daysAgo } from '../data/performance';
import { prospectsOf } from '../data/prospects';
import { webPage } from '../data/webPage';
import { graphql, OperationRefused } from '../graphql';
import { type Routes, shared } from '../World';

const modules = [
  { name: 'Canvasser', takeMeTherePath: '/canvasser', since: 3, until: -27, status: 'ACTIVE' },
  { name: 'Demand Insights', takeMeTherePath: '/demand', since: 90, until: -200, status: 'ACTIVE' },
  { name: 'Rental Yield', takeMeTherePath: '/rental', since: 400, until: 35, status: 'EXPIRED' },
];

const rankings = [
  { propertyType: 'CONDO', name: 'condos' },
  { propertyType: 'LANDED', name: 'landed homes' },
  { propertyType: 'HDB', name: 'HDB flats' },
];

/** Whether the agents of a market have bought modules. */
export const purchasesOf = shared(() => ({ haveModules: true }));

/** The market-data product with its web site. */
export const routes: Routes = (app, world) => {
  const sessions = new Set<string>();
  const purchases = purchasesOf(world);
  const requireSession = (token = '') => {
    if (!sessions.has(token.replace(/^Bearer /, ''))) {
      throw refuse(401, 'Nobody has signed in with this token.');
    }
  };

  app.post(
    '/api/vdnv-platform/graphql',
    graphql({
      LoginWithDeskoraV3({ loginWithDeskoraInput }) {
        const { deskoraOrAcceptTermsToken } = loginWithDeskoraInput as Record<string, string>;
        if (!world.tokens.agentOf(deskoraOrAcceptTermsToken ?? '')) {
          throw new OperationRefused(401, ['Unknown token']);
        }
        const accessToken = `noventa-${sessions.size + 1}`;
        sessions.add(accessToken);
        const product = { countryCode: 'SG', productId: 'nv-1', productName: 'Noventa' };
        const productModules = modules.map(({ since, until, ...module }) => {
          return { ...module, startDate: daysAgo(since), endDate: daysAgo(until) };
        });
        return {
          loginWithDeskoraV3: {
            tokens: { accessToken },
            proceed: purchases.haveModules ? 'module' : 'package',
            isSelfServeDisabled: false,
            products: purchases.haveModules
              ? [{ ...product, isSelfServe: true, productModules }]
              : [],
          },
        };
      },
      Me(_, c) {
        requireSession(c.req.header('Authorization'));
        const packageModules = modules.map(({ status }) => ({ subscriptionModuleStatus: status }));
        const selfServeSubscriptions = purchases.haveModules ? [{ packageModules }] : [];
        return { me: { isSelfServeDisabled: false, selfServeSubscriptions } };
      },
    }),
  );

  app.post(
    '/api/agent-insights/graphql',
    graphql({
      HollinSgUnitPreviewData(_, c) {
        requireSession(query(c, 'token').token);
        const growthOf = (years: number, percent: number) => percent / 100 / Math.max(years, 1);
        const lists = rankings.map((ranking) => ({
          ...ranking,
          records: prospectsOf(world)
            .filter(({ propertyType }) => propertyType === ranking.propertyType)
            .map(({ row }) => ({
              address: row.unstructuredAddress,
              floorRange: 'HDB' === ranking.propertyType ? row.floorNumber : null,
              annualizedGrowthPsf: growthOf(
                new Date().getFullYear() - Number(row.lastTransactionDate.slice(0, 4)),
                row.estimatedGainsPercent,
              ),
            }))
            .sort((one, other) => other.annualizedGrowthPsf - one.annualizedGrowthPsf)
            .slice(0, 5),
        }));
        return {
          hollinSgUnitPreviewData: { isSubscribed: purchases.haveModules, rankings: lists },
        };
      },
    }),
  );

  app.get('/agents/validate', (c) => {
    const { token, redirectPath } = query(c, 'token', 'redirectPath');
    const agent = world.tokens.agentOf(token);
    if (!agent) throw refuse(401, 'The token has expired.');
    const path = redirectPath.replaceAll('<', '&lt;');
    return c.html(webPage('Noventa', `<p>${agent.user.firstName}, you are at ${path}.</p>`));
  });
};
