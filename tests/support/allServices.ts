import '@/shell/doorServices';
import '@/shell/featureServices';
