/*
 * Holds a small insurance catalogue: insurers, lines, categories and the products in them.
 * Products aren't written out but generated, by combining each category with the insurers that
 * offer it and with one or two sizes. The tables refer to each other by ids that are counted from
 * positions, so reordering a list changes what the numbers elsewhere point to.
 */
import type { InsuranceCategory, InsuranceLob, InsuranceProduct } from '#/features/insurance/types';

/**
 * The name is a folder and a file without its ending. It goes into the address unchanged, so it
 * has to be in small letters with hyphens already.
 */
const pictureUrl = (name: string) => `https://www.veltrabank.example/pictures/${name}.svg`;

/**
 * Ids run from 1 to 6 in this order. The groups below and the lookup for the products rely on it,
 * so add further insurers at the end.
 */
export const insurers = [
  'Belvoria Life',
  'Havenmoor Life',
  'Lirien Health',
  'Marovia Health',
  'Oakentide General',
  'Sentrelle General',
].map((name, index) => ({ id: index + 1, name }));

/**
 * The first item of each category row is one of these ids.
 */
export const lines: InsuranceLob[] = [
  {
    id: 1,
    name: 'Life',
    subText: 'Security for those who rely on you',
    imageUrl: pictureUrl('insurance/umbrella'),
  },
  { id: 2, name: 'Health', subText: 'Hospital bills, paid', imageUrl: pictureUrl('insurance/heart') },
  { id: 3, name: 'Motor', subText: 'For whatever the road brings', imageUrl: pictureUrl('goals/dream-car') },
];

/**
 * These three groups hold ids of insurers, not positions in the list.
 */
const LIFE = [1, 2];
const HEALTH = [3, 4];
/**
 * Not tied to one line: these insurers offer the car category and also personal accident cover,
 * which is in the health line.
 */
const GENERAL = [5, 6];

/** Line, name, title, description, picture, insurers. */
const CATEGORIES: [number, string, string, string, string, number[]][] = [
  [1, 'Term Life', 'Pure protection', 'A large cover at a small price', 'insurance/umbrella', LIFE],
  [1, 'Savings', 'Save and be safe', 'Guaranteed returns with a life cover', 'goals/wealth-creation', LIFE],
  [1, 'Child Plans', 'Their studies, come what may', 'Money when they need it', 'goals/study-abroad', LIFE],
  [1, 'Retirement', 'A pension for life', 'Income from the day you stop', 'goals/golden-years', [1]],
  [2, 'Family Floater', 'One cover for everyone', 'Up to six family members', 'insurance/family', HEALTH],
  [2, 'Individual', 'Health, sorted', 'Cashless in 9,000 hospitals', 'insurance/heart', HEALTH],
  [2, 'Senior Citizens', 'No upper age', 'Cover from the first day', 'goals/golden-years', [3]],
  [2, 'Critical Illness', 'A lump sum when it counts', '36 illnesses covered', 'insurance/pulse', HEALTH],
  [2, 'Personal Accident', 'For life’s bumps', 'Pays while you recover', 'insurance/plaster', GENERAL],
  [2, 'Super Top-up', 'More cover, little more to pay', 'Starts where yours ends', 'insurance/top-up', [4]],
  [3, 'Car', 'Drive without worry', 'Own damage and third party', 'goals/dream-car', GENERAL],
];

/**
 * The id is the position plus one. The products count their category in the same way from the same
 * table, which is what keeps both in step. The insurers in the last item aren't part of the
 * result.
 */
export const categories: InsuranceCategory[] = CATEGORIES.map(
  ([lobId, name, title, description, picture], index) => ({
    id: index + 1,
    lobId,
    name,
    title,
    description,
    imageUrl: pictureUrl(picture),
    isTrending: name === 'Family Floater',
  }),
);

/**
 * From small to large. The position in this list is the last digit of a product's id, and anything
 * above 0 counts as a larger size, with its own text and no picture.
 */
const TIERS = ['Secure', 'Secure Plus', 'Complete'];

/** What the insurers offer in each category, in up to three sizes. */
export const products: (InsuranceProduct & { categoryId: number })[] = CATEGORIES.flatMap(
  ([, categoryName, , , , offeredBy], category) =>
    offeredBy.flatMap(insurerId =>
      TIERS.slice(0, insurerId % 2 ? 2 : 1).map((tier, size) => {
        // Ids start at 1, hence the subtraction. Insurer 1 has an odd id and offers two sizes of
        // the first category, 110 and 111, while insurer 2 offers only 120. The first word of
        // 'Belvoria Life' makes the product 'Belvoria Term Life Secure', and the whole name makes
        // the picture 'belvoria-life'. The ids stay unique while insurer ids have a single digit.
        const insurer = insurers[insurerId - 1].name;
        return {
          id: (category + 1) * 100 + insurerId * 10 + size,
          categoryId: category + 1,
          name: `${insurer.split(' ')[0]} ${categoryName} ${tier}`,
          title: `By ${insurer}`,
          descriptions: [
            'Cover from ₹5 lakh to ₹1 crore',
            size ? 'No medical check up to 45 years' : ' ',
            'Tax benefits',
          ],
          categoryName,
          // The larger ones have no picture of their own.
          imageUrl: size ? undefined : pictureUrl(`insurers/${insurer.toLowerCase().replace(' ', '-')}`),
          insurerId,
        };
      }),
    ),
);
