// Sets India's time zone. It must be the first import wherever it is needed, because modules create dates while they
// load.
process.env.TZ = 'Asia/Kolkata';
