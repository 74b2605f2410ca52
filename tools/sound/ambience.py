"""Continuous sounds: loops whose end continues into their beginning."""
import numpy as np

from effects import throat, OO
from instruments import chance
from synth import RATE, band, clock, curve, fading, filtered, frames, lay, noise, room, struck, swell, wave


def steady(seconds, rng, low, high, steepness=2):
    """Noise that loops without a seam."""
    sound = filtered(rng.standard_normal(frames(seconds)), band(low, high, steepness), around=True)
    return sound / np.std(sound)


def breathing(seconds, rng, slowest=1, fastest=8, depth=0.5):
    """A volume that varies around 1 and ends where it began."""
    t = clock(seconds) / seconds
    waves = [np.sin(2 * np.pi * (turns * t + rng.uniform())) / turns ** 0.5 for turns in range(slowest, fastest + 1)]
    total = np.sum(waves, axis=0)
    return np.clip(1 + depth * total / np.abs(total).max(), 0, None)


def flames(name, seconds, roar, crackles, high):
    rng = chance(name)
    sides = np.zeros((frames(seconds), 2))
    flutter = breathing(seconds, rng, int(3 * seconds), int(11 * seconds), 0.45)
    lay(sides, steady(seconds, rng, 60, 700, 1) * flutter * breathing(seconds, rng, depth=0.3), 0, gain=roar)
    lay(sides, steady(seconds, rng, 700, high, 1) * flutter, 0, gain=roar * 0.12)
    for _ in range(int(crackles * seconds)):
        size = rng.uniform() ** 3
        crack = struck(0.03, ((rng.uniform(900, 3800), 1, 0.008 + 0.012 * size),), rng, 0.8)
        lay(sides, crack, rng.uniform(0, seconds), gain=0.15 + 1.3 * size)
    return sides[:, 0] * np.sqrt(2)


def torch():
    return flames("torch", 8, roar=0.22, crackles=9, high=5000)


def fire():
    return flames("fire", 12, roar=0.45, crackles=22, high=7000)


def sawing():
    """Builders at work: a saw moves back and forth, quieter than the hammers."""
    rng = chance("sawing")
    seconds = 4.8
    sides = np.zeros((frames(seconds), 2))
    for number in range(6):
        stroke = noise(0.55, rng, 900 + 350 * (number % 2), 4200) * swell(0.55, 0.12, 0.3)
        rasp = 0.6 + 0.4 * np.sin(2 * np.pi * (58 + 14 * (number % 2)) * clock(0.55))
        lay(sides, stroke * rasp, 0.8 * number, gain=0.9 - 0.25 * (number % 2))
    return sides[:, 0] * np.sqrt(2)


def flamethrower():
    rng = chance("flamethrower")
    jet = steady(4, rng, 120, 5200, 1) * breathing(4, rng, 20, 80, 0.3)
    return jet + 0.5 * steady(4, rng, 40, 160)


def whistle(rng, *notes):
    """A bird's phrase: each note as (seconds, first pitch, last pitch, pause after it)."""
    parts = []
    for seconds, first, last, pause in notes:
        tone = wave(curve(seconds, (0, first), (seconds * 0.6, (first + last) / 2 * rng.uniform(0.98, 1.03)), (seconds, last)), seconds, (1, 0.06))
        parts += [tone * swell(seconds, seconds * 0.25, seconds * 0.45), np.zeros(frames(pause))]
    return np.concatenate(parts)


def blackbird(rng):
    home = rng.uniform(1900, 2500)
    steps = rng.choice([0.84, 0.94, 1.0, 1.12, 1.25, 1.33], size=int(rng.integers(4, 7)))
    return whistle(rng, *[(rng.uniform(0.10, 0.26), home * step, home * step * rng.uniform(0.9, 1.12), rng.uniform(0.02, 0.07)) for step in steps])


def titmouse(rng):
    high = rng.uniform(4300, 4800)
    return whistle(rng, *[note for _ in range(int(rng.integers(3, 5))) for note in ((0.09, high, high * 0.98, 0.03), (0.12, high * 0.76, high * 0.75, 0.05))])


def sparrow(rng):
    return whistle(rng, *[(0.05, rng.uniform(3600, 4600), rng.uniform(2700, 3300), rng.uniform(0.09, 0.25)) for _ in range(int(rng.integers(2, 5)))])


def day():
    """Birds around the settlement, a breeze in the leaves."""
    seconds, rng = 48, chance("birds")
    sides = np.zeros((frames(seconds), 2))
    near = sides.copy()
    singers = ((blackbird, -0.6, 0.5, 6.1), (titmouse, 0.7, 0.22, 8.3), (sparrow, 0.25, 0.30, 3.7), (blackbird, 0.85, 0.16, 9.4), (sparrow, -0.9, 0.16, 5.2))
    for song, side, gain, every in singers:
        at = rng.uniform(0, every)
        while at < seconds:
            lay(near, song(rng), at, side, gain * rng.uniform(0.6, 1))
            at += every * rng.uniform(0.7, 1.4)
    sides += room(near, rng, 1.4, 0.5, 6000, around=True)
    for side in (-0.8, 0.8):
        lay(sides, steady(seconds, rng, 250, 2600, 1) * breathing(seconds, rng, 2, 9, 0.6), 0, side, 0.035)
    return sides


def night():
    """Crickets in the grass, wind over the wall."""
    seconds, rng = 48, chance("crickets")
    sides = np.zeros((frames(seconds), 2))
    for pitch, side, gain, chirps in ((4150, -0.5, 0.10, 58), (4480, 0.6, 0.07, 71), (3890, 0.9, 0.045, 49), (4900, -0.95, 0.03, 83)):
        pulse = wave(pitch, 0.02, (1, 0.12)) * swell(0.02, 0.006, 0.012)
        rest = breathing(seconds, rng, 1, 5, 0.9)
        for number in range(chirps):
            at = (number + rng.uniform(-0.04, 0.04)) * seconds / chirps
            loud = rest[frames(at) % len(rest)]
            if loud < 0.45:
                continue
            for beat in range(4):
                lay(sides, pulse, at + beat * 0.032, side, gain * loud * (0.6, 0.9, 1, 0.8)[beat])
    sides = room(sides, rng, 0.8, 0.25, 7000, around=True)
    for side, low, high, gain in ((-0.7, 110, 420, 0.10), (0.7, 110, 420, 0.10), (0.0, 420, 900, 0.022)):
        lay(sides, steady(seconds, rng, low, high) * breathing(seconds, rng, 2, 10, 0.8) ** 1.5, 0, side, gain)
    return sides


def cave():
    """Below the ground: drops and distant draughts."""
    seconds, rng = 40, chance("cave")
    sides = np.zeros((frames(seconds), 2))
    for _ in range(26):
        pitch = rng.uniform(700, 1900)
        drop = wave(curve(0.09, (0, pitch), (0.09, pitch * 1.35)), 0.09) * fading(0.09, 0.08) * np.clip(clock(0.09) / 0.002, 0, 1)
        lay(sides, drop, rng.uniform(0, seconds), rng.uniform(-0.9, 0.9), rng.uniform(0.05, 0.3))
    for at in (9.0, 27.5):
        moan = throat(rng, 3.5, curve(3.5, (0, 88), (1.5, 104), (3.5, 80)), [OO, OO], rough=0.05, breath=0.8) * swell(3.5, 1.4, 1.8)
        lay(sides, moan, at, rng.uniform(-0.6, 0.6), 0.06)
    sides = room(sides, rng, 3.2, 0.9, 2600, around=True)
    for side in (-0.6, 0.6):
        lay(sides, steady(seconds, rng, 50, 210) * breathing(seconds, rng, 1, 7, 0.6), 0, side, 0.11)
    return sides
