// Loaded into each tool that the commands start: none outlives the command, however that ended.
const parent = process.ppid;
setInterval(() => process.ppid === parent || process.exit(), 500).unref();
