/*
 * Answers the app's insurance pages from fixed lists of lines, categories, products and insurers.
 * A line of insurance contains categories, and a category contains products; idsOf goes from a
 * line to its categories and listOf from categories to products, so the routes by category, by
 * line and by insurer share one filter. Buying ends in a redirect to the insurer's site or in a
 * failure status. Nothing is stored here.
 */
import { Hono } from 'hono';
import type {
  InsuranceHomeData,
  InsuranceKnowMore,
  InsuranceProductList,
  InsuranceRedirection,
  InsurerLogo,
  InsurerOption,
} from '#/features/insurance/types';
import { Falure_Status } from '../../src/core/bankConfig.ts';
import { requireCustomer } from '../bank.ts';
import { APPUSERSTATUS } from '../codes.ts';
import { categories, insurers, lines, products } from '../data/insurance.ts';
import { picture } from '../pictures.ts';
import { refuse } from '../refusal.ts';

/** The products of some categories, with another line of insurance as a suggestion. */
function listOf(categoryIds: number[], insurerId?: string): InsuranceProductList {
  const lineId = categories.find(({ id }) => id === categoryIds[0])?.lobId ?? 0;
  // The id serves as an index and wraps around: with four lines, id 3 suggests the last entry and
  // id 4 the first. The remainder keeps the index within the list.
  const suggestedLine = lines[lineId % lines.length];
  // The insurer's id comes from the query as text, so it is converted before the comparison.
  // Without one, products of all insurers stay in.
  return {
    products: products.filter(
      ({ categoryId, insurerId: own }) =>
        categoryIds.includes(categoryId) && (!insurerId || own === Number(insurerId)),
    ),
    suggestedLob: suggestedLine.id,
    suggestedLobDesciption: 'You may also like',
    suggestedText: `${suggestedLine.name} Insurance`,
  };
}

/**
 * An unknown line gives an empty list, and listOf then finds no products.
 */
const idsOf = (lobId: number) => categories.filter(one => one.lobId === lobId).map(({ id }) => id);

/** Two insurers have special answers: one requires an account with the bank, and one can never be reached. */
const WANTS_ACCOUNT = 'Havenmoor';
const OUT_OF_ORDER = 'Marovia';

export const insurance = new Hono()
  .get('/get-home-page-data', c =>
    c.json({
      title: 'Insurance for every stage of life',
      description: 'Compare plans from our partners and buy in minutes',
      tip: 'A life cover of ten times your yearly income keeps your family’s plans on track.',
      lobList: lines,
      categories,
    } satisfies InsuranceHomeData),
  )
  .get('/get-product-list-data-by-categoryid/:id', c =>
    c.json(listOf([Number(c.req.param('id'))], c.req.query('insurerId'))),
  )
  .get('/get-product-list-data-by-lobid/:id', c =>
    c.json(listOf(idsOf(Number(c.req.param('id'))), c.req.query('insurerId'))),
  )
  .get('/insurer', c => {
    // If both are given, the category wins and the line is ignored.
    const { categoryId, lobId } = c.req.query();
    // Starts from the products, so an insurer without one in this category or line isn't offered
    // as a filter.
    const offered = listOf(categoryId ? [Number(categoryId)] : idsOf(Number(lobId))).products;
    return c.json(
      insurers.filter(({ id }) =>
        offered?.some(({ insurerId }) => insurerId === id),
      ) satisfies InsurerOption[],
    );
  })
  .get('/get-all-svg-logo', c =>
    c.json(
      insurers.map(({ id, name }) => ({
        logoId: `insurer_${id}`,
        logo: picture('insurers', name),
      })) satisfies InsurerLogo[],
    ),
  )
  .get('/get-know-more-data-by-productid/:id', c => {
    const product =
      products.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'No such product');
    // The file name keeps its capitals: “Abc Life Plan” becomes “Abc-Life-Plan”.
    const name = product.name?.replaceAll(' ', '-');
    return c.json({
      signedUrl: `https://files.veltrabank.example/brochures/${name}.pdf?signature=5f2c`,
    } satisfies InsuranceKnowMore);
  })
  .get('/third-party/insurance/redirect/url-and-payload/:id', c => {
    const customer = requireCustomer(c);
    const { name = '' } = products.find(({ id }) => id === Number(c.req.param('id'))) ?? {};
    // An insurer is recognised by the start of the product's name, so renaming products changes
    // these answers. The ntbUser flag sets this failure apart from the one below, which has just
    // the status.
    if (customer.status === APPUSERSTATUS.NTBUser || name.startsWith(WANTS_ACCOUNT))
      return c.json({ status: Falure_Status, ntbUser: true } satisfies InsuranceRedirection);
    if (name.startsWith(OUT_OF_ORDER))
      return c.json({ status: Falure_Status } satisfies InsuranceRedirection);
    // The first word of the name becomes the host and the whole name the path: “Abc Life Plan”
    // gives “abc” and “abc-life-plan”.
    const insurer = name.split(' ')[0].toLowerCase();
    return c.json({
      status: 'SUCCESS',
      redirectUrl: `https://www.${insurer}.example/buy/${name.toLowerCase().replaceAll(' ', '-')}`,
    } satisfies InsuranceRedirection);
  });
