/** Icons whose file has another name than the icon. */
export const iconFiles = { phone_pe: 'phonepe' };

/** Coin symbol to the name of its picture's file. */
// biome-ignore format: a table reads best in rows
export const coinFiles = {
  eth: 'ethereum', lrc: 'loopring', mkr: 'maker', ren: 'ren', sushi: 'sushiswap', dot: 'dot', btc: 'bitcoin',
  atom: 'atom', coti: 'coti', knc: 'kybernetwork', zil: 'ziliqa', '1inch': '1inch', axs: 'axie',
  celr: 'celer', chz: 'chiliz', chr: 'chromia', crv: 'curvedaotoken', mana: 'decentraland', dia: 'dia',
  egld: 'elrond', enj: 'enjincoin', ftm: 'fantom', gala: 'gala', one: 'harmony', keep: 'keepnetwork',
  xno: 'nano', req: 'request', shib: 'shibainu', grt: 'thegraph', sand: 'thesandbox', theta: 'thetanetwork',
};
