/** The phone's files, and the modules by which packages reach them. */
export function createFiles({ SharedObject }) {
  const contents = new Map();
  /** What the system has offered to the user, who may keep it. */
  const offered = [];

  class NativeFile extends SharedObject {
    constructor(uri) {
      super();
      this.uri = uri;
    }
    create() {}
    get exists() {
      return [...contents.keys()].some((uri) => uri.startsWith(this.uri));
    }
    delete() {
      for (const uri of [...contents.keys()]) if (uri.startsWith(this.uri)) contents.delete(uri);
    }
    validatePath() {}
  }
  return {
    offered,
    offer: (uri) => void offered.push({ name: decodeURI(uri.split('/').at(-1)), content: contents.get(uri) }),
    /** The names of all files that lie on the phone. */
    files: () => [...contents.keys()],
    FileSystem: {
      cacheDirectory: 'file:///cache',
      documentDirectory: 'file:///documents',
      FileSystemDirectory: NativeFile,
      FileSystemFile: NativeFile,
      async downloadFileAsync(address, { uri }) {
        const answer = await fetch(address);
        if (!answer.ok) throw new Error(`Unable to download: ${answer.status}`);
        contents.set(uri, await answer.text());
        return uri;
      },
    },
  };
}
