/**
 * Turns a comma-separated text into a list of entries with an id and a name, used for countries
 * and states. Trimming removes the line breaks and indentation of the long texts. Ids are
 * positions counted from 1, so a name added in the middle shifts those after it, and a name can't
 * contain a comma.
 */
const numbered = (names: string) =>
  names
    .split(',')
    .map(name => name.trim())
    .map((name, index) => ({ id: index + 1, name }));

export const countries = numbered(
  `Australia, Austria, Bahrain, Bangladesh, Belgium, Bhutan, Brazil, Canada, China, Côte d’Ivoire, Denmark, Egypt,
   Finland, France, Germany, Hong Kong (China), India, Indonesia, Ireland, Israel, Italy, Japan, Kenya, Kuwait,
   Malaysia, Mauritius, Mexico, Nepal, Netherlands, New Zealand, Norway, Oman, Philippines, Portugal, Qatar,
   Saudi Arabia, Singapore, South Africa, South Korea, Spain, Sri Lanka, Sweden, Switzerland, Thailand,
   United Arab Emirates, United Kingdom, United States of America, Vietnam`,
);

/**
 * Karnataka is the 16th name and so has id 16, the stateId in the nominees' Bengaluru address.
 * Keep the order, or change that number too.
 */
export const states = numbered(
  `Andaman and Nicobar Islands, Andhra Pradesh, Arunachal Pradesh, Assam, Bihar, Chandigarh, Chhattisgarh,
   Dadra and Nagar Haveli and Daman and Diu, Delhi, Goa, Gujarat, Haryana, Himachal Pradesh, Jammu and Kashmir,
   Jharkhand, Karnataka, Kerala, Ladakh, Lakshadweep, Madhya Pradesh, Maharashtra, Manipur, Meghalaya, Mizoram,
   Nagaland, Odisha, Puducherry, Punjab, Rajasthan, Sikkim, Tamil Nadu, Telangana, Tripura, Uttar Pradesh,
   Uttarakhand, West Bengal`,
);
