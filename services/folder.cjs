// The folder of the services: `import.meta` isn't there under jest, `__dirname` isn't there under node.
module.exports = __dirname;
