/** A page cannot learn its device's address without asking an outside service. */
export const ipAddress = async () => '127.0.0.1';
