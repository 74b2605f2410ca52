namespace Fenholt.Buildings;

/// <summary>The site around a building that is built, upgraded or rebuilt: its builders and its scaffolds.</summary>
public sealed class ConstructionGroup : InteractionZone, IBuildZone
{
    public SceneObject? scaffoldsObject;
    public Scaffolds scaffolds = new();
    public int maxBuildersCount = 2;

    readonly Dictionary<string, AttachedWorker> attachedWorkers = [];
    Building building = null!;

    public Component zoneObject => this;
    public string buildingID => building.buildingID;
    public Scaffolds buildScaffolds => scaffolds;
    public bool available => building.state is Building.State.InConstruction or Building.State.InReconstruction;

    public float buildPower
    {
        get
        {
            var power = 0f;
            foreach (var attached in attachedWorkers.Values) power += attached.worker.buildingSpeedCoef;
            return power;
        }
    }

    public void Init(Building building)
    {
        this.building = building;
        scaffolds.Init(this);
        scaffolds.OnPartsGone = () => scaffoldsObject?.SetActive(false);
    }

    public void StartConstruction()
    {
        scaffoldsObject?.SetActive(true);
        scaffolds.Assemble(permanent: false);
    }

    public void FinishConstruction()
    {
        scaffolds.Disassemble();
        var builders = attachedWorkers.Values.ToArray();
        attachedWorkers.Clear();
        foreach (var attached in builders)
        {
            attached.onEndCallback?.Invoke();
            attached.LeavePose();
        }
    }

    public override bool Interact(UnitObject recruit) =>
        recruit is WorkerObject or WoodCutterObject or EngineerObject && HasRoom && available && Accept(recruit);

    public bool tryAttachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit? worker)
    {
        if (worker is null)
        {
            Log.Error("Worker to attach to build zone is null");
            return false;
        }
        if (attachedWorkers.ContainsKey(worker.unitID)) return true;
        if (attachedWorkers.Count >= maxBuildersCount) return false;
        attachedWorkers.Add(worker.unitID, new AttachedWorker(onEndCallback, worker));
        return true;
    }

    public void detachWorker(onEndConstructionCallback? onEndCallback, WorkerUnit worker)
    {
        if (attachedWorkers.Remove(worker.unitID, out var attached)) attached.LeavePose();
    }

    public void ShakeScaffolds(float interval, float time, float force, int vibrato) => scaffolds.Shake(interval, time, force, vibrato);
    public void IncrementProgress(float step) => throw new NotSupportedException("This site counts builders, not blows");

    /// <summary>A builder, who stands a little further back and taller while it works.</summary>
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

        /// <summary>It may have turned around meanwhile.</summary>
        void Resize(Vector3 size) => _figure!.LocalScale = size with { X = MathF.CopySign(size.X, _figure.LocalScale.X) };
    }
}
