const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');
const Environment = require(require('jest-expo/jest-preset').testEnvironment);

// Jest kills a worker that takes half a second to end, and reports a leak. With nothing left open, only memory takes
// that long: V8 would let it grow past a gigabyte. So it is freed after each test file, and the rest goes at once.
setFlagsFromString('--expose-gc');
const freeMemory = runInNewContext('gc');
process.once('beforeExit', () => process.exit());

const machinesZone = process.env.TZ || new Intl.DateTimeFormat().resolvedOptions().timeZone;

/**
 * Switches the phone off when a test file ends. Some timers rightly last as long as the app, such as the wait
 * for another SMS; left running, they would keep Jest's process from ending.
 */
module.exports = class extends Environment {
  timers = [];

  async setup() {
    await super.setup();
    // Only the real environment moves the clock, and a test has a copy.
    this.global.setTimeZone = (zone = machinesZone) => {
      process.env.TZ = zone;
    };
    for (const name of ['setTimeout', 'setInterval'])
      this.global[name] = new Proxy(this.global[name], {
        apply: (start, _, args) => {
          const timer = start(...args);
          this.timers.push(timer);
          return timer;
        },
      });
  }

  async teardown() {
    for (const timer of this.timers.splice(0)) clearTimeout(timer);
    await super.teardown();
    freeMemory();
  }
};
