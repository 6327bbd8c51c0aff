export const restart = async () => location.reload();
