/** A browser has no safe place, and guards nothing: these last for a reload, and end with the tab. */
export const secrets = {
  read: async (name: string) => sessionStorage.getItem(name),
  write: async (name: string, secret: string, _isGuarded?: boolean) => sessionStorage.setItem(name, secret),
  remove: async (name: string) => sessionStorage.removeItem(name),
};
