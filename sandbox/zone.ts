// First: what is made when a module loads has its dates by this too.
/** The bank lives in India, wherever it runs. */
process.env.TZ = 'Asia/Kolkata';
