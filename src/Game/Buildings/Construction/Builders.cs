namespace Fenholt.Buildings;

/// <summary>The builders that work on a site.</summary>
sealed class Builders
{
    readonly Dictionary<string, AttachedWorker> _attached = [];

    /// <summary>The total speed of all builders.</summary>
    public float Power
    {
        get
        {
            var power = 0f;
            foreach (var attached in _attached.Values) power += attached.worker.buildingSpeedCoef;
            return power;
        }
    }

    public bool TryAttach(onEndConstructionCallback? onEndCallback, WorkerUnit? worker, int most)
    {
        if (worker is null)
        {
            Log.Error("Worker to attach to build zone is null");
            return false;
        }
        if (_attached.ContainsKey(worker.unitID)) return true;
        if (_attached.Count >= most) return false;
        _attached.Add(worker.unitID, new AttachedWorker(onEndCallback, worker));
        return true;
    }

    public void Detach(WorkerUnit worker)
    {
        if (_attached.Remove(worker.unitID, out var attached)) attached.LeavePose();
    }

    /// <summary>Releases all builders when the work is finished.</summary>
    public void GoHome()
    {
        var builders = _attached.Values.ToArray();
        _attached.Clear();
        foreach (var attached in builders)
        {
            attached.onEndCallback?.Invoke();
            attached.LeavePose();
        }
    }

    /// <summary>A builder, whose figure is shown further back and a little larger while it works.</summary>
    sealed class AttachedWorker
    {
        const float Growth = 0.05f;
        static readonly Vector3 s_step = new(-0.7f, -0.3f, 2);

        readonly Transform? _figure;
        readonly Vector3 _size;

        public AttachedWorker(onEndConstructionCallback? onEndCallback, WorkerUnit worker)
        {
            (this.onEndCallback, this.worker) = (onEndCallback, worker);
            if (!worker.stateManager.Alive()) return;
            _figure = worker.stateManager.Transform;
            _size = Vector3.Abs(_figure.LocalScale);
            _figure.LocalPosition += s_step;
            Resize(_size + new Vector3(Growth));
        }

        public onEndConstructionCallback? onEndCallback { get; }
        public WorkerUnit worker { get; }

        public void LeavePose()
        {
            if (!_figure.Alive()) return;
            _figure.LocalPosition -= s_step;
            Resize(_size);
        }

        /// <summary>Keeps the side to which the figure is turned, because it may have turned around.</summary>
        void Resize(Vector3 size) => _figure!.LocalScale = size with { X = MathF.CopySign(size.X, _figure.LocalScale.X) };
    }
}
