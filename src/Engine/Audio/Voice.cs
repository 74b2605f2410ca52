namespace Fenholt.Engine;

/// <summary>
/// One playing sound of a source, which reuses it for later sounds. The main thread sets its volume, the thread of the
/// sound device mixes it.
/// </summary>
sealed class Voice(AudioSource source)
{
    AudioClip.Content _clip = null!;
    double _position;
    float _left, _right, _targetLeft, _targetRight;
    float _pitch;
    bool _isMain, _loops, _stopped;

    public AudioSource Source => source;
    public float Volume { get; private set; }
    public bool IsPaused { get; set; }
    public bool IsOver { get; private set; } = true;

    /// <summary>Whether the mixer still has it in its list.</summary>
    public bool IsListed { get; set; }
    public bool IsPlaying => !IsOver && !_stopped && !IsPaused;
    public float Loudness => MathF.Max(_targetLeft, _targetRight);

    public void Stop()
    {
        _stopped = true;
        IsPaused = false;
    }

    public void Prepare(AudioClip.Content clip, bool isMain, float volume)
    {
        (_clip, _isMain, Volume) = (clip, isMain, volume);
        (_position, _pitch, _loops) = (0, source.Pitch, false);
        _stopped = IsPaused = false;
        IsOver = clip.Frames == 0;
    }

    public void Aim(float left, float right)
    {
        (_targetLeft, _targetRight) = (left, right);
        if (!_isMain) return;
        _pitch = source.Pitch;
        _loops = source.Loop;
    }

    /// <summary>
    /// Starts at full volume, which keeps the edge of a blow. A loop is silent until the end of the frame and then fades in:
    /// the long first frame of a scene may end it again.
    /// </summary>
    public void Begin()
    {
        if (_loops) (_targetLeft, _targetRight) = (0, 0);
        (_left, _right) = (_targetLeft, _targetRight);
    }

    /// <summary>Moves on without being mixed.</summary>
    public void Skip(double seconds)
    {
        if (_stopped) IsOver = true;
        if (!IsPlaying) return;
        _position += seconds * _clip.Rate * _pitch;
        if (_position < _clip.Frames) return;
        if (_loops) _position %= _clip.Frames;
        else IsOver = true;
    }

    /// <summary>Adds the sound to the buffer. Volume changes gradually across the buffer, which avoids clicks.</summary>
    public void Mix(Span<float> output)
    {
        if (IsOver) return;
        var sounds = IsPlaying;
        var (left, right) = sounds ? (_targetLeft, _targetRight) : (0, 0);
        var isSilent = _left + _right + left + right == 0;
        var frames = output.Length / 2;
        if (isSilent) Skip((double)frames / AudioMixer.SampleRate);
        // A clip that is still being decoded starts to fade in later.
        else if (!Add(output, (left - _left) / frames, (right - _right) / frames)) (left, right) = (_left, _right);

        (_left, _right) = (left, right);
        if (_stopped) IsOver = true;
    }

    /// <returns>Whether anything of the clip was decoded.</returns>
    bool Add(Span<float> output, float leftStep, float rightStep)
    {
        _clip.Load();
        var samples = _clip.Samples;
        var ready = _clip.Ready;
        var step = (double)_clip.Rate / AudioMixer.SampleRate * _pitch;
        var second = _clip.Channels - 1;
        var (left, right) = (_left / short.MaxValue, _right / short.MaxValue);
        leftStep /= short.MaxValue;
        rightStep /= short.MaxValue;

        for (var i = 0; i < output.Length; i += 2)
        {
            var frame = (int)_position;
            if (frame >= ready) break;
            var part = (float)(_position - frame);
            var here = frame * _clip.Channels;
            var next = frame + 1 < ready ? here + _clip.Channels : _loops && ready == _clip.Frames ? 0 : here;
            output[i] += left * (samples[here] + part * (samples[next] - samples[here]));
            output[i + 1] += right * (samples[here + second] + part * (samples[next + second] - samples[here + second]));
            left += leftStep;
            right += rightStep;

            _position += step;
            if (_position < _clip.Frames) continue;
            if (!_loops)
            {
                IsOver = true;
                break;
            }
            _position -= _clip.Frames;
        }
        return ready > 0;
    }
}
