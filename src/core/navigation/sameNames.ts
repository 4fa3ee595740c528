// Configurations and links know a tab and its first screen by one name. The navigation library warns of it at each
// start, and nobody can act on that.
if (__DEV__) {
  const { warn } = console;
  console.warn = (...message) => {
    if (!String(message[0]).startsWith('Found screens with the same name nested')) warn(...message);
  };
}
