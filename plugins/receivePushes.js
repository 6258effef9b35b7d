const { existsSync } = require('node:fs');
const { join } = require('node:path');

const FILE = 'google-services.json';

/** Android phones get pushes once the file of the company's Firebase project lies beside `app.json`. */
module.exports = (config) =>
  existsSync(join(__dirname, '..', FILE))
    ? { ...config, android: { ...config.android, googleServicesFile: `./${FILE}` } }
    : config;
