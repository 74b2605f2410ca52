/*
 * Builds enemies from templates by id and makes itself reachable through instance. BuildEnemy
 * creates an enemy, configures it, deactivates it and puts it under _poolParent, and an exception
 * on the way becomes a log entry and null.
 */
namespace Fenholt.Enemies;

/// <summary>Creates all enemies of a level.</summary>
public sealed class EntityBuilder : Component
{
    static readonly Vector3 s_parking = new(999, 999, 0);

    public Dictionary<string, Template> enemies = [];

    SceneObject _poolParent = null!;
    UserDataAccessService _userData = null!;

    public static EntityBuilder? instance { get; private set; }

    [Inject]
    void Construct(UserDataAccessService userData) => _userData = userData;

    protected override void OnCreated()
    {
        // A second builder in the same world removes itself, while one left from another world is
        // replaced.
        if (instance.Alive() && instance.World == World)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        _poolParent = Object.Scene!.Add(new SceneObject("EntityPool"));
    }

    protected override void OnDestroyed()
    {
        // A removed duplicate must not clear the builder that is in use.
        if (instance == this) instance = null;
    }

    public Template GetEnemyTemplateByID(string id) => enemies[id];

    public Enemy Create(string enemyID) => Object.Scene!.Create(GetEnemyTemplateByID(enemyID), s_parking).Require<Enemy>();

    /// <summary>Returns an inactive enemy, or null if it could not be built.</summary>
    public Enemy? BuildEnemy(string enemy_id)
    {
        // Declared outside the try so that the catch can destroy an enemy that was created but not
        // finished.
        Enemy? enemy = null;
        try
        {
            enemy = Create(enemy_id);
            enemy.InitializeEnemy(_userData.configs.GetUnitConfig(enemy_id) ?? throw new KeyNotFoundException($"No unit \"{enemy_id}\" in the configs"));
            enemy.Object.SetActive(false);
            enemy.Transform.SetParent(_poolParent.Transform);
            return enemy;
        }
        catch (Exception failure)
        {
            enemy?.Object.Destroy();
            Log.Error($"Build of enemy \"{enemy_id}\" failed due to exception {failure.Message} \n{failure.StackTrace}");
            return null;
        }
    }
}
