const Environment = require(require('jest-expo/jest-preset').testEnvironment);

/**
 * Switches the phone off when a test file ends. Some timers rightly last as long as the app, such as the wait
 * for another SMS; left running, they would keep Jest's process from ending.
 */
module.exports = class extends Environment {
  timers = [];

  async setup() {
    await super.setup();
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
  }
};
