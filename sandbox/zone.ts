// The bank lives in India, wherever it runs. Whoever needs this imports it first: modules make dates as they load.
process.env.TZ = 'Asia/Kolkata';
