import type { ChildProcess } from 'node:child_process';
import { THERMAL_STATES } from '../../../power-monitor.ts';
import type { DesktopPowerMonitor, SleepWatcher } from '../power-monitor.ts';
import { StateListener } from '../state-listener.ts';
import { followLines, type SystemTools } from '../system-tools.ts';

/**
 * Says `sleep` and `wake`. The system waits with its sleep while the first is being answered, which a line on the standard
 * input ends. Each half minute it says how hot the computer is, a number from 0, which also ends the script when nobody
 * listens any more.
 */
const WATCH = `
ObjC.import('AppKit');
function run() {
  const say = (word) =>
    $.NSFileHandle.fileHandleWithStandardOutput.writeData($(word + '\\n').dataUsingEncoding($.NSUTF8StringEncoding));
  const tellHeat = () => say('heat ' + $.NSProcessInfo.processInfo.thermalState);
  const method = (implementation) => ({ types: ['void', ['id']], implementation });
  ObjC.registerSubclass({
    name: 'SleepObserver',
    methods: {
      'sleep:': method(() => {
        say('sleep');
        $.NSFileHandle.fileHandleWithStandardInput.availableData;
      }),
      'wake:': method(() => say('wake')),
      'beat:': method(tellHeat),
    },
  });
  const observer = $.SleepObserver.alloc.init;
  const center = $.NSWorkspace.sharedWorkspace.notificationCenter;
  center.addObserverSelectorNameObject(observer, 'sleep:', $.NSWorkspaceWillSleepNotification, $());
  center.addObserverSelectorNameObject(observer, 'wake:', $.NSWorkspaceDidWakeNotification, $());
  $.NSTimer.scheduledTimerWithTimeIntervalTargetSelectorUserInfoRepeats(30, observer, 'beat:', $(), true);
  const application = $.NSApplication.sharedApplication;
  application.setActivationPolicy($.NSApplicationActivationPolicyProhibited);
  tellHeat();
  application.run;
}`;

const HEAT = 'heat ';
const STATES: ReadonlyMap<string, boolean> = new Map([
  ['sleep', true],
  ['wake', false],
]);

/** The browser tells when the screen is locked. */
export class MacSleepWatcher implements SleepWatcher {
  readonly #tools: SystemTools;
  #listener: StateListener | undefined;

  constructor(tools: SystemTools) {
    this.#tools = tools;
  }

  start(power: Pick<DesktopPowerMonitor, 'setSleeping' | 'thermalState'>): void {
    this.#listener = new StateListener({
      startProgram: () => this.#startScript(power),
      stateIn: (line) => STATES.get(line),
      onChange: (isSleeping, script) => {
        const isTold = power.setSleeping(isSleeping);
        if (isSleeping) void isTold.then(() => script.stdin?.write('\n'));
      },
    });
    this.#listener.start();
  }

  stop(): void {
    this.#listener?.stop();
  }

  #startScript(power: Pick<DesktopPowerMonitor, 'thermalState'>): ChildProcess {
    const script = this.#tools.start('osascript', ['-l', 'JavaScript', '-e', WATCH]);
    script.stdin?.on('error', () => {});
    followLines(script, (line) => {
      if (line.startsWith(HEAT))
        power.thermalState = THERMAL_STATES[Number(line.slice(HEAT.length))] ?? 'unknown';
    });
    return script;
  }
}
