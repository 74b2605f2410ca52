"""Building blocks of every sound: waves, noise, curves, filters and a room."""
import numpy as np

RATE = 48000


def frames(seconds):
    return int(round(seconds * RATE))


def clock(seconds):
    return np.arange(frames(seconds)) / RATE


def curve(seconds, *points):
    """Straight lines through points given as (second, value)."""
    at, value = zip(*points)
    return np.interp(clock(seconds), at, value)


def fading(seconds, to_silence):
    """Falls by 60 decibels within the given time."""
    return 10 ** (-3 * clock(seconds) / to_silence)


def swell(seconds, attack, release):
    """Rises and falls softly at its ends."""
    t = clock(seconds)
    rise = np.clip(t / max(attack, 1e-4), 0, 1)
    fall = np.clip((seconds - t) / max(release, 1e-4), 0, 1)
    return np.sin(rise * np.pi / 2) ** 2 * np.sin(fall * np.pi / 2) ** 2


def wave(frequency, seconds, partials=(1,), phase=0.0):
    """A tone with the given strengths of its partials; the frequency may be a curve."""
    pitch = np.broadcast_to(np.asarray(frequency, float), frames(seconds))
    turn = 2 * np.pi * np.cumsum(pitch) / RATE + phase
    top = pitch.max()
    sound = np.zeros(len(pitch))
    for number, strength in enumerate(partials, 1):
        if strength and number * top < RATE * 0.45:
            sound += strength * np.sin(number * turn)
    return sound


def noise(seconds, rng, low=20, high=20000):
    """Noise between two frequencies."""
    return filtered(rng.standard_normal(frames(seconds)), band(low, high))


def wander(seconds, rng, speed, depth=1.0):
    """A slow random curve, for natural irregularities."""
    points = rng.uniform(-depth, depth, int(seconds * speed) + 3)
    places = np.arange(len(points)) / speed
    t = clock(seconds)
    left = np.searchsorted(places, t, side="right") - 1
    part = (t - places[left]) * speed
    part = part * part * (3 - 2 * part)
    return points[left] * (1 - part) + points[left + 1] * part


def band(low, high, steepness=4):
    return lambda f: 1 / np.sqrt(1 + (low / np.maximum(f, 1)) ** (2 * steepness)) / np.sqrt(1 + (f / high) ** (2 * steepness))


def peaks(*resonances, floor=0.0):
    """A body or a throat that rings at (frequency, width, strength)."""
    def gain(f):
        total = floor + 0 * f
        for centre, width, strength in resonances:
            total = total + strength / np.sqrt(1 + ((f - centre) / (width / 2)) ** 2)
        return total
    return gain


def filtered(sound, gain, around=False):
    """Applies a gain for each frequency; around = the sound is a loop, and its end continues into its start."""
    size = len(sound) if around else len(sound) + 4096
    spectrum = np.fft.rfft(sound, size) * gain(np.fft.rfftfreq(size, 1 / RATE))
    return np.fft.irfft(spectrum, size)[:len(sound)]


def sculpted(sound, gain, window=1024):
    """Like filtered, with a gain that changes over time: gain(second, frequency)."""
    hop = window // 4
    shape = np.sqrt(np.hanning(window + 1)[:-1])
    padded = np.concatenate([np.zeros(window), sound, np.zeros(window)])
    starts = np.arange(0, len(padded) - window, hop)
    pieces = padded[starts[:, None] + np.arange(window)] * shape
    seconds = (starts[:, None] - window / 2) / RATE
    spectra = np.fft.rfft(pieces) * gain(seconds, np.fft.rfftfreq(window, 1 / RATE)[None, :])
    pieces = np.fft.irfft(spectra, window) * shape / 2
    result = np.zeros(len(padded))
    for start, piece in zip(starts, pieces):
        result[start:start + window] += piece
    return result[window:window + len(sound)]


def mixed(*parts, seconds=0.0):
    """Lays sounds over one another, each given as (sound, starting second) or (sound, second, gain)."""
    parts = [(sound, frames(at), gain[0] if gain else 1.0) for sound, at, *gain in parts]
    length = max([frames(seconds)] + [start + len(sound) for sound, start, _ in parts])
    result = np.zeros(length)
    for sound, start, gain in parts:
        result[start:start + len(sound)] += gain * sound
    return result


def lay(sides, sound, at, side=0.0, gain=1.0):
    """Adds a sound to a loop. The side is from -1 (left) to 1 (right). What reaches past the end continues at the beginning."""
    turn = (side + 1) * np.pi / 4
    start = frames(at) % len(sides)
    while len(sound):
        here = sound[:len(sides) - start]
        sides[start:start + len(here)] += here[:, None] * gain * np.array([np.cos(turn), np.sin(turn)])
        sound, start = sound[len(here):], 0


def room(sound, rng, seconds=1.2, wet=0.2, dark=4000, around=False):
    """Adds the echo of a room and returns both channels."""
    length = frames(seconds)
    sides = sound if sound.ndim == 2 else np.stack([sound, sound], axis=1)
    tail = 0 if around else length
    result = np.zeros((len(sides) + tail, 2))
    result[:len(sides)] = sides
    size = len(result)
    for side in range(2):
        echo = filtered(rng.standard_normal(length) * fading(seconds, seconds), band(150, dark, 1))
        echo[:frames(0.012)] = 0
        echo /= np.sqrt(np.sum(echo ** 2))
        answer = np.fft.irfft(np.fft.rfft(sides[:, side], size) * np.fft.rfft(echo, size), size)
        result[:, side] += wet * answer
    return result


def struck(seconds, modes, rng, hardness=0.3):
    """A solid object that rings after a blow: modes as (frequency, strength, time to silence)."""
    sound = np.zeros(frames(seconds))
    for frequency, strength, ring in modes:
        frequency *= rng.uniform(0.985, 1.015)
        sound += strength * np.sin(2 * np.pi * frequency * clock(seconds) + rng.uniform(0, 1)) * fading(seconds, ring)
    click = noise(0.012, rng, 800, 9000) * fading(0.012, 0.01)
    sound *= np.clip(clock(seconds) / 0.0008, 0, 1)
    return mixed((sound, 0), (click, 0, hardness))


def loudness(sound, window=0.05):
    """The peak loudness in decibels, weighted roughly like human hearing."""
    mono = sound.mean(axis=1) if sound.ndim == 2 else sound
    heard = filtered(mono, lambda f: band(120, 9000, 1)(f) * (1 + np.clip((f - 1500) / 3000, 0, 0.6)))
    size = frames(window)
    if len(heard) < size:
        heard = np.pad(heard, (0, size - len(heard)))
    power = np.convolve(heard ** 2, np.ones(size) / size, mode="valid")
    return 10 * np.log10(power.max() + 1e-12)


def levelled(sound, decibels, ceiling=0.9):
    """Scales a sound to a peak loudness and softly limits samples above the ceiling."""
    sound = sound * 10 ** ((decibels - loudness(sound)) / 20)
    return ceiling * np.tanh(sound / ceiling)
