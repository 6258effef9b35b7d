/** The app's page brings the picture along, and keeps it by itself. */
export const keep = async () => true;

export const hide = () => document.getElementById('start-picture')?.remove();
