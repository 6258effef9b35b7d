import type * as phone from './secrets';

/** A browser has no safe place: these last for a reload, and end with the tab. */
export const secrets: typeof phone.secrets = {
  read: async (name) => sessionStorage.getItem(name),
  write: async (name, secret) => sessionStorage.setItem(name, secret),
  remove: async (name) => sessionStorage.removeItem(name),
};
